/*
 * Runs the game's engine to photograph figures and scenes. Find lists the figures that the
 * content's classes can make, then the registered scenes, each with a function that takes the
 * photographs while its sequence is read. Figure builds a scene of eight cells, each with a copy
 * of the figure and a camera, and goes through the clips; Scene plays a scene as it is. Both begin
 * a game at the first item and end it after the last, so a sequence has to be read to its end
 * before another is started.
 */
using System.Numerics;
using System.Reflection;
using Engine;

namespace Workshop;

/// <summary>Photographs figures in all their clips, and scenes, with the game's own drawing.</summary>
static class Studio
{
    const int Columns = 4, Rows = 2, Apart = 40;

    /// <summary>What can be photographed: a class that has a way to make its figure, and every scene.</summary>
    public static IEnumerable<(string Name, Func<string, IEnumerable<string>> Photograph)> Find(Assembly[] content)
    {
        foreach (var (name, make) in Figures(content)) yield return (name, folder => Figure(name, make, folder));
        // An assembly without this class or method is passed over. Type.Missing stands for the
        // default of the method's one parameter. The scene names are read only after this.
        foreach (var assembly in content) assembly.GetType("Content.Worlds")?.GetMethod("Register")?.Invoke(null, [Type.Missing]);
        foreach (var scene in Scenes.Names.ToArray()) yield return (scene, folder => Scene(scene, folder));
    }

    /// <summary>"ArenaUlgrot.wav" asks for what is heard of a scene, not for its picture.</summary>
    public static string? SceneOf(string name) =>
        name.EndsWith(".wav", StringComparison.Ordinal) && Scenes.Names.Contains(name[..^4]) ? name[..^4] : null;

    /// <summary>Each class that has a way to make its figure.</summary>
    public static IEnumerable<(string Name, Func<SceneObject> Make)> Figures(IEnumerable<Assembly> content)
    {
        // A field of kind IFigure goes before a Create method, and the last such field wins. Types
        // with neither are left out.
        foreach (var type in content.SelectMany(assembly => assembly.GetTypes()))
            if (type.GetFields(BindingFlags.Public | BindingFlags.Static).LastOrDefault(f => f.FieldType.IsAssignableTo(typeof(IFigure))) is { } field)
                yield return (type.Name, ((IFigure)field.GetValue(null)!).ToLookAt);
            else if (type.GetMethods(BindingFlags.Public | BindingFlags.Static).FirstOrDefault(static method => method.Name == "Create" && IsMaker(method)) is { } create)
                yield return (type.Name, () => Make(create));
    }

    // What needs other objects can't be made alone.
    public static bool IsMaker(MethodInfo method) => method.ReturnType == typeof(SceneObject)
        && method.GetParameters().All(static p => p.HasDefaultValue || p.ParameterType == typeof(string) || p.ParameterType.IsValueType);

    // A number that is left out is 0.
    public static SceneObject Make(MethodInfo create) => (SceneObject)create.Invoke(null,
        [.. create.GetParameters().Select(static p => p.HasDefaultValue ? p.DefaultValue : p.ParameterType == typeof(string) ? "Figure" : null)])!;

    // From all sides at ease, then each clip in eight moments. Every photograph has its own copy of the figure.
    static IEnumerable<string> Figure(string name, Func<SceneObject> make, string folder)
    {
        // A copy made only to read the names of its states. Without an animator there are none,
        // and just the view from all sides is taken.
        var states = make().GetBelow<Animator>(inactiveToo: true)?.States.Select(s => s.Name).ToArray() ?? [];
        // Measured on a copy of its own, because Grounding changes the figure it plays. The states
        // need different names, or the dictionary can't be built.
        var grounding = Grounding.Of(make()).ToDictionary(static one => one.State, static one => one.Left);
        Scenes.Register("Studio", () => Light().Concat(Enumerable.Range(0, Columns * Rows).SelectMany(i => Cell(i, make()))));
        Game.Begin(new Window { FramesPerSecond = 0 }, "Studio");
        var animators = Scenes.FindAll<Animator>();
        Quality.Current = Quality.Steps[^1];
        // Pass -1 is the figure at ease, and each later pass is one of its states.
        for (var pass = -1; pass < states.Length; pass++)
        {
            for (var i = 0; i < Columns * Rows; i++)
            {
                var figure = Scenes.Find($"Figure {i}")!;
                // At ease each cell is turned 45 degrees further than the one before; in a clip
                // all of them stand at the same angle, so that only the pose differs.
                figure.LocalRotation = Angles.Turn(pass < 0 ? 180 + i * 45 : 145);
                if (figure.GetBelow<Animator>() is not { } animator) continue;
                animator.Speed = 0;
                // The eight moments run from the start to just before the end: cell 3 shows the
                // clip at 3/7 of 0.999, about 0.43. With speed 0 the pose holds still.
                if (pass >= 0) animator.Play(states[pass], i / (Columns * Rows - 1f) * 0.999f);
            }
            // The new turns and poses reach the picture only with a frame, so this goes before
            // saving.
            Game.NextFrame();
            var path = Path.Combine(folder, pass < 0 ? $"{name}.png" : $"{name}.{states[pass]}.png");
            Drawing.Save(path);
            // For a clip the text holds the path and what was measured on the ground, so it is
            // meant for reading and can't be opened as a path.
            yield return pass < 0 ? path : $"{path}: {(grounding.TryGetValue(states[pass], out var treads) ? treads : "not on the ground")}";
        }
        Game.End();
    }

    static IEnumerable<SceneObject> Light() =>
    [
        new("Air") { new Air { HasFog = false } },
        new("Sun", angles: new(38, 30, 0)) { new Sun() },
        new("Ground") { new ModelView(Ground()) },
    ];

    // What sinks into it or hovers over it shows.
    static LiveMesh Ground()
    {
        // The cells stand at x from 0 to 280, so the ground, from -40 to 320, reaches one distance
        // beyond the first and the last.
        const float width = Columns * Rows * Apart;
        var ground = new LiveMesh("ground")
        {
            Vertices = [new(-Apart, 0, -Apart), new(-Apart, 0, Apart), new(width, 0, -Apart), new(width, 0, Apart)],
            Colours = [.. Enumerable.Repeat<Colour>(0xB9B4AC, 4)], Triangles = [0, 1, 2, 1, 3, 2],
        };
        // Normals are worked out from the vertices and triangles, which therefore have to be set
        // first.
        ground.RecalculateNormals();
        ground.Changed();
        return ground;
    }

    static IEnumerable<SceneObject> Cell(int i, SceneObject figure)
    {
        var place = new Vector3(i * Apart, 0, 0);
        figure.Name = $"Figure {i}";
        // Some wait for their scene.
        figure.SetActive(true);
        figure.LocalPosition = place;
        // A figure whose model isn't known is framed as a box from -1 to 1.
        var (min, max) = (figure.GetBelow<ModelView>(inactiveToo: true)?.Model is { } model ? Models.Get(model)?.Bounds : null) ?? (-Vector3.One, Vector3.One);
        (min, max) = (min * figure.LocalScale, max * figure.LocalScale);
        // Long bodies need room as well as tall ones: 2 m of height over 3 by 4 m of ground gives
        // a diagonal of 5 and a size of 4.75, which puts the camera about 10 m away.
        var (middle, size) = ((min.Y + max.Y) / 2, MathF.Max(max.Y - min.Y, new Vector2(max.X - min.X, max.Z - min.Z).Length() * 0.95f));
        yield return figure;
        // Each camera draws only its part of the window: cell 0 gets the corner at 0 and 0.5, cell
        // 5 the one at 0.25 and 0, each a quarter wide and half as high as the window.
        yield return new("Camera", at: place + new Vector3(0, middle + size * 0.15f, -size * 2.1f), angles: new(4, 0, 0))
        {
            new Camera
            {
                FieldOfView = 34,
                Far = size * 6,
                Frame = new(i % Columns / (float)Columns, 1 - (i / Columns + 1) / (float)Rows, 1f / Columns, 1f / Rows),
            },
        };
    }

    static IEnumerable<string> Scene(string name, string folder)
    {
        Game.Begin(new Window(), name);
        for (var moment = 1; moment <= 3; moment++)
        {
            // Two seconds of real time pass before each photograph, so the number of frames in
            // between depends on the machine.
            for (var end = Time.Real + 2; Time.Real < end;) Game.NextFrame();
            var path = Path.Combine(folder, $"{name}.{moment}.png");
            Quality.Current = Quality.Steps[^1];
            Drawing.Save(path);
            yield return path;
        }
        Game.End();
    }

    /// <summary>A window whose game saves nothing where the player's own game is.</summary>
    sealed class Window : WindowHost
    {
        public override string DataFolder { get; } = Directory.CreateTempSubdirectory("wyrmbinder-").FullName;

        public override void Close()
        {
            base.Close();
            // Deleted only after the base has closed, so that the folder is there while it does.
            Directory.Delete(DataFolder, recursive: true);
        }
    }
}
