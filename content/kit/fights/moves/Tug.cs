using System.Runtime.CompilerServices;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>A trial of strength: a body sways between two loops as the number "Resist" does, from 0 to 1.</summary>
public sealed record Tug([CallerMemberName] string Name = "") : Move(Name)
{
    public required Motion Lost { get; init; }
    public required Motion Won { get; init; }

    public override SpecialMoveData Data => new(Name) { firstAnimName = Name };
    public override IEnumerable<(string, Clip)> Clips => [];

    internal AnimatorState State => new("Resist", Motion.Loop(Lost, Name + "_lost"), Motion.Loop(Won, Name + "_won"));

    public static implicit operator SpecialMoveData(Tug tug) => tug.Data;
}
