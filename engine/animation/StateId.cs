namespace Engine;

/// <summary>
/// Names an animator's state, by its name or by the number that stands for it in data. What comes before a dot does not
/// count: "Base Layer.Pla_idle" and "Pla_idle" are the same.
/// </summary>
public readonly struct StateId
{
    readonly string? name;

    public StateId(string name)
    {
        this.name = name;
        // FNV-1a: the same number in every run. 0 stands for no state.
        var hash = 2166136261;
        foreach (var letter in name.AsSpan(name.LastIndexOf('.') + 1)) hash = (hash ^ letter) * 16777619;
        Number = hash == 0 ? 1 : (int)hash;
    }

    public StateId(int number) => Number = number;

    public int Number { get; }

    public static implicit operator StateId(string name) => new(name);
    public static implicit operator StateId(int number) => new(number);

    public override string ToString() => name ?? Number.ToString();
}
