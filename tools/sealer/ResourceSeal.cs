using System.Security.Cryptography;
using System.Text;
using System.Xml.Linq;

namespace Sizzlecrest.Sealer;

/// <summary>The list of all files beside the program with their hashes, in the form that macOS expects.</summary>
internal static class ResourceSeal
{
    /// <summary>Those that Apple's own tool writes: macOS distrusts a list with others.</summary>
    private const string Rules = """
        <key>rules2</key>
        <dict>
          <key>.*\.dSYM($|/)</key><dict><key>weight</key><real>11</real></dict>
          <key>^(.*/)?\.DS_Store$</key><dict><key>omit</key><true/><key>weight</key><real>2000</real></dict>
          <key>^(Frameworks|SharedFrameworks|PlugIns|Plug-ins|XPCServices|Helpers|MacOS|Library/(Automator|Spotlight|LoginItems))/</key><dict><key>nested</key><true/><key>weight</key><real>10</real></dict>
          <key>^.*</key><true/>
          <key>^Info\.plist$</key><dict><key>omit</key><true/><key>weight</key><real>20</real></dict>
          <key>^PkgInfo$</key><dict><key>omit</key><true/><key>weight</key><real>20</real></dict>
          <key>^Resources/</key><dict><key>weight</key><real>20</real></dict>
          <key>^Resources/.*\.lproj/</key><dict><key>optional</key><true/><key>weight</key><real>1000</real></dict>
          <key>^Resources/.*\.lproj/locversion.plist$</key><dict><key>omit</key><true/><key>weight</key><real>1100</real></dict>
          <key>^Resources/Base\.lproj/</key><dict><key>weight</key><real>1010</real></dict>
          <key>^[^/]+$</key><dict><key>nested</key><true/><key>weight</key><real>10</real></dict>
          <key>^embedded\.provisionprofile$</key><dict><key>weight</key><real>20</real></dict>
          <key>^version\.plist$</key><dict><key>weight</key><real>20</real></dict>
        </dict>
        """;

    /// <summary>Writes the list into the folder, and returns it.</summary>
    public static byte[] Write(string contents)
    {
        var folder = Directory.CreateDirectory(Path.Combine(contents, "_CodeSignature"));
        var files = new XElement("dict");
        foreach (var file in Directory.EnumerateFiles(Path.Combine(contents, "Resources"), "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            // A Mac leaves these behind wherever somebody looks.
            if (Path.GetFileName(file) == ".DS_Store")
                continue;
            var path = Path.GetRelativePath(contents, file).Replace('\\', '/');
            var hash = Convert.ToBase64String(SHA256.HashData(File.ReadAllBytes(file)));
            files.Add(new XElement("key", path), new XElement("dict", new XElement("key", "hash2"), new XElement("data", hash)));
        }
        var list = $"""
            <?xml version="1.0" encoding="UTF-8"?>
            <!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
            <plist version="1.0">
            <dict>
            <key>files2</key>
            {files}
            {Rules}
            </dict>
            </plist>

            """;
        var written = Encoding.UTF8.GetBytes(list);
        File.WriteAllBytes(Path.Combine(folder.FullName, "CodeResources"), written);
        return written;
    }
}
