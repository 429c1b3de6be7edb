using Engine;

Scenes.Register("Empty", () => []);
Game.Run(new WindowHost(), args is [var scene, ..] ? scene : "Empty");
