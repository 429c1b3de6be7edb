using Content;
using Engine;
using Wyrmbinder;

// First of all, while there are still files left to say it with.
if (OpenFiles.Problem is { } tooFew) Failure.GiveUp(tooFew);
Failure.Watch();
HeadStart.Take();
var scene = args is [var chosen, ..] ? chosen : Worlds.First;
Worlds.RegisterFor(scene);
if ((Pack.ProblemOf(Worlds.Packs) ?? Preconditions.ProblemOf(scene)) is { } problem) Failure.GiveUp(problem);
// While the window opens, other cores have nothing to do.
Models.ReadAhead((scene == Worlds.First ? Preferences.Get("LastStagePlayed", World.First.Scene) : scene).ToLowerInvariant());
Game.Run(new WindowHost { Icon = Ornaments.GameIcon }, scene);
