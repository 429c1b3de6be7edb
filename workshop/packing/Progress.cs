namespace Workshop;

/// <summary>Keeps a file that says how far a pack is. The build passes on nothing but errors, so ./build reads it there.</summary>
sealed class Progress : IDisposable
{
    readonly Workbench bench;
    readonly string path, pack;
    readonly int all;
    readonly Lock gate = new();
    int finished;

    public Progress(Workbench bench, string path, string pack, int all)
    {
        (this.bench, this.path, this.pack, this.all) = (bench, path, pack, all);
        bench.Finished += Count;
    }

    public void Dispose()
    {
        bench.Finished -= Count;
        File.Delete(path);
    }

    void Count()
    {
        lock (gate)
            if (++finished % 10 == 0) File.WriteAllText(path, $"{pack}: {finished} of {all} models, pictures and sounds");
    }
}
