using Content;
using Engine;
using Wyrmbinder;

HeadStart.Take();
var scene = args is [var chosen, ..] ? chosen : Worlds.First;
Worlds.RegisterFor(scene);
if ((Pack.ProblemOf(Worlds.Packs) ?? Preconditions.ProblemOf(scene)) is { } problem) Failure.GiveUp(problem);
Game.Run(new WindowHost { Icon = Ornaments.GameIcon }, scene);
