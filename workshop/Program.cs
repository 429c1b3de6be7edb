/*
 * Matches the whole argument list, its first word and its length alike, to one of three jobs; an
 * exception from a job ends as a single complaint on the error stream and exit code 1.
 */
using Workshop;

try
{
    switch (args)
    {
        case ["pack", var workbench, var folder, .. var assemblies]:
            new Packer(new(workbench), folder).Make(Descriptions.Load(assemblies, File.ReadAllLines(Path.Combine(folder, "references"))));
            return 0;
        case ["texts", var folder, .. var files]:
            Texts.Join(folder, files);
            return 0;
        // A bare "show" fails this guard and gets the usage text.
        case ["show", .. var names] when names.Length > 0:
            return Gallery.Show(names);
        default:
            Console.WriteLine("./show NAME...   draws models, pictures and sounds into pictures/, or records a scene: ArenaUlgrot.wav");
            return 1;
    }
}
catch (Exception e)
{
    // The build shows a line of this kind as its own error.
    Console.Error.WriteLine(Complaint.About(e));
    return 1;
}
