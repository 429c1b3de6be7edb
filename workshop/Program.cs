using Workshop;

try
{
    switch (args)
    {
        case ["pack", var assembly, var pack]:
            var content = Descriptions.Load(assembly, File.ReadAllLines(pack + ".references"));
            Packer.Make([.. Products.Of(content), .. Fonts.All], pack);
            return 0;
        case ["show", .. var names] when names.Length > 0:
            return Gallery.Show(names);
        default:
            Console.WriteLine("dotnet run --project workshop -- show NAME...   draws models from all sides into pictures/");
            return 1;
    }
}
catch (Exception e)
{
    // The build shows a line of this kind as its own error.
    Console.Error.WriteLine(Complaint.About(e));
    return 1;
}
