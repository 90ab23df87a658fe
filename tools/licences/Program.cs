using Sizzlecrest.Licences;

// Licences FILES RESULT: writes into the folder RESULT under which licences the files stand that FILES lists, a release's.
// Is called from the folder of the sources.
var faults = new List<string>();
var files = File.ReadAllLines(args[0]);
if (Directory.Exists(args[1]))
    Directory.Delete(args[1], recursive: true);
Directory.CreateDirectory(args[1]);

foreach (var folder in files.GroupBy(Path.GetDirectoryName))
{
    if (Package.Of(folder.Key!) is { } package)
        Write(package.Name, package.Licence, $"The package {package.Name} doesn't bring its licence. Write what it leaves out, with the right copyright line, into {package.LeftOut}.");
    else if (!folder.Key!.StartsWith(Environment.CurrentDirectory, StringComparison.Ordinal))
        faults.Add($"Nobody knows under which licence {folder.First()} stands: it comes from no package.");
}
foreach (var font in files.Where(file => Path.GetExtension(file) == ".ttf"))
{
    var name = Path.GetFileName(font).Split('-')[0];
    var licence = Path.Combine(Path.GetDirectoryName(font)!, $"{name}-LICENSE.txt");
    Write(name, File.Exists(licence) ? File.ReadAllText(licence) : null, $"The font {name} has no licence. It belongs into {licence}.");
}

// In this form the build tells them as its own.
foreach (var fault in faults.Distinct())
    Console.Error.WriteLine($"Licences : error : {fault}");
return faults.Count == 0 ? 0 : 1;

void Write(string name, string? licence, string fault)
{
    if (licence is null)
        faults.Add(fault);
    else
        File.WriteAllText(Path.Combine(args[1], $"{name}.txt"), licence);
}
