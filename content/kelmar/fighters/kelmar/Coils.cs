using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;

namespace Content.Kelmar;

/// <summary>The rest of Kelmar, far out: arches that rise from the water one after the other, and sink again.</summary>
public sealed class Coils : Component
{
    const float Rises = 1.1f, Waves = 0.75f;

    static readonly (Vector3 Place, float Yaw, float Size)[] places =
        [(new(-3.4f, 0, -6.5f), 62, 1), (new(1.6f, 0, -10.5f), 84, 1.15f), (new(6.2f, 0, -14), 66, 1), (new(9.5f, 0, -18.5f), 40, 0.8f)];

    public static readonly Sculpt Arch = new("kelmar-coil", cell: 0.06f, triangles: 620, static s =>
    {
        s.Strand("root", new(0, -1.7f, -1.9f), new(0, 3.5f, 0), new(0, -1.7f, 1.9f), 0.5f, 0.46f, KelmarFigure.scales).Soft(0.05f).Shining(0.45f);
        s.Strand("root", new(0, -2, -1.3f), new(0, 2.1f, 0), new(0, -2, 1.3f), 0.32f, 0.3f, KelmarFigure.belly).Painting().Soft(0.06f);
        s.Detail(0.05f, () =>
        {
            for (var i = -2; i <= 2; i++)
            {
                var root = new Vector3(0, 1.3f - 0.2f * i * i, i * 0.46f);
                s.Strand("root", root - new Vector3(0, 0.1f, -0.12f), root + new Vector3(0, 0.3f, 0.05f), root + new Vector3(0, 0.42f, -0.32f), 0.16f, 0.03f, KelmarFigure.frill)
                    .Squashed(0.45f, 1, 1).Hard();
            }
        });
    });

    readonly SceneObject[] arches = new SceneObject[places.Length];
    float sunk;

    Character? Fighter => field ??= Owner.GetAbove<Character>();

    public static void PutOn(SceneObject kelmar)
    {
        var coils = new Coils();
        var behind = new SceneObject("Coils") { coils };
        for (var i = 0; i < places.Length; i++)
        {
            var (place, yaw, size) = places[i];
            behind.Add(coils.arches[i] = new("Coil", place, yaw, scale: new(size)) { new ModelView(Arch) });
        }
        kelmar.Add(behind);
    }

    protected override void EachFrame()
    {
        // With him goes what hangs on him.
        sunk = Math.Clamp(sunk + (Fighter?.IsDead == true ? 1 : -1) * TimeManager.deltaTime * 0.6f, 0, 1);
        for (var i = 0; i < arches.Length; i++)
        {
            var arch = arches[i];
            var water = Ocean.Instance?.GetWaterHeightAtLocation(arch.Position.X, arch.Position.Z) ?? 0;
            var rise = Rises * (MathF.Sin(Waves * TimeManager.time - 1.1f * i) - 0.45f);
            arch.Position = arch.Position with { Y = water + rise - 4 * sunk };
        }
    }
}
