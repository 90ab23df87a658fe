using System.Text;
using System.Xml.Linq;
using Sizzlecrest.Sealer;

// Sealer CONTENTS: seals a Mac program, whose Contents folder this is, so that macOS takes it for whole.
// Nobody vouches for it by that: it takes a key from Apple.
var contents = args[0];
var info = File.ReadAllBytes(Path.Combine(contents, "Info.plist"));
var program = Path.Combine("MacOS", Read("CFBundleExecutable"));
var seal = ResourceSeal.Write(contents);
var signed = MachSignature.Replace(File.ReadAllBytes(Path.Combine(contents, program)), Read("CFBundleIdentifier"), info, seal);
File.WriteAllBytes(Path.Combine(contents, program), signed);

string Read(string key) => XDocument.Parse(Encoding.UTF8.GetString(info)).Descendants("key").Single(found => found.Value == key).ElementsAfterSelf().First().Value;
