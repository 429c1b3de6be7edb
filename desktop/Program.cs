using Content;
using Engine;

Worlds.Register();
Game.Run(new WindowHost(), args is [var scene, ..] ? scene : Worlds.First);
