using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>A picture of each place, fighter and scene that a <see cref="Traveller"/> comes to, at the lowest and at the highest quality.</summary>
sealed class Album
{
    /// <param name="Light">Of its middle, from 0 for black to 1 for white.</param>
    /// <param name="Triangles">At each of the two qualities.</param>
    public readonly record struct Photo(string Name, float Light, (int Lowest, int Highest) Triangles);

    readonly PlayedGame game;
    readonly string folder;
    readonly Dictionary<string, double> firstSeen = [];
    double coveredAt;

    /// <param name="folder">Of pictures/. Those of an earlier journey are thrown away.</param>
    public Album(PlayedGame game, string folder)
    {
        (this.game, this.folder) = (game, folder);
        var path = Project.Folder($"pictures/{folder}");
        if (Directory.Exists(path)) Directory.Delete(path, recursive: true);
    }

    public List<Photo> Photos { get; } = [];

    /// <summary>Not with his nose to a cliff, unless he sees nothing else there.</summary>
    public void LookAtThePlace()
    {
        if (HabitatsManager.IfAny?.CurrentHabitat is { } zone) Take(zone.Owner.Name, after: SeesFar ? 3 : 10);
    }

    static bool SeesFar => Camera.Main?.Owner is { } eye
        && Physics.Ray(eye.Position, eye.Forward with { Y = 0.05f }, 18, Layers.Mask(WorldCamera.GroundLayer)) == null;

    /// <summary>A few seconds into it, and never while a line is still being written. Those of a battle are too quick for that.</summary>
    public void LookAtTheScene()
    {
        if (CutscenesManager.IfAny?.CurrentCutscene is { Owner.Name: var scene } && !scene.StartsWith("cut_", StringComparison.Ordinal))
            Take(scene.Replace(' ', '_'), after: 3.4f);
    }

    /// <summary>
    /// A fighter looks his best when he strikes at a hero who is ready for it: then no blow makes anybody flash. If that has not
    /// come about while he had half of his health, he is taken as he draws back.
    /// </summary>
    public void LookAt(Character beast)
    {
        var name = $"{beast.id}";
        if (Shown.Mode != GameplaysManager.GameplayTypes.Fight) Take($"{name}_{Shown.Mode}", after: 0.6f);
        else if (beast.IsAttackingOnly ? IsHeroReady : beast.IsAttackingReady && beast.Hp < beast.HpMax / 2) Take(name, after: 0.05f);
    }

    static bool IsHeroReady => Shown.Hero is { IsBlocking: true } or { IsEvading: true };

    void Take(string name, float after)
    {
        firstSeen.TryAdd(name, game.Played);
        if (WorldGame.IsFading || UIManager.IfAny?.FrontPopup is { Owner.IsActive: true }) coveredAt = game.Played;
        if (game.Played < Math.Max(firstSeen[name] + after, coveredAt + 0.5) || Photos.Exists(one => one.Name == name)) return;
        Photos.Add(new(name, LightOf(Drawing.Look()), game.TakePictures($"{folder}/{Photos.Count + 1:00}-{name}")));
    }

    static float LightOf(Snapshot picture) =>
        (from x in Enumerable.Range(2, 13) from y in Enumerable.Range(4, 10)
         let colour = picture.At(picture.Width * x / 16f, picture.Height * y / 16f)
         select (colour.R + colour.G + colour.B) / 3).Average();
}
