/*
 * Builds the wizard: his sculpted body and staff, the scene object that carries them, and the
 * puffs of smoke in which he comes and goes. Figure is Bust plus Skirt, and Bust is public and
 * takes a mood so that a portrait can use the same head. Create hangs the model, the Animator with
 * OrvinMoves.All and the staff below a child called "orvin"; StaffInHand finds the staff again by
 * the path "orvin/handL/Staff", so those names must change together. Switching the object on or
 * off drives ComesAndGoes, which needs no call from outside.
 */
using System.Numerics;
using Engine;
using Workshop;
using Wyrmbinder;
using static Wyrmbinder.Dialog;

namespace Content;

/// <summary>The Wyrmbinder: mostly hat and beard, with a staff on whose crook three rings used to hang.</summary>
public static class Orvin
{
    static readonly Build build = new() { ArmsAtEase = 18 };
    static readonly Colour skin = 0xDE9C74, nose = 0xDE7A6A, white = 0xC4C4D2, robe = 0x382C78, lining = 0x2A2060,
        gold = 0xE0AC3A, wood = 0x6E4828, light = 0x8FE6FF, smoke = 0x9A7AE0;

    public static readonly Features Features = new(skin, Iris: 0x6FA6C8, Brows: 0xFAFAFF) { BrowThickness = 0.019f, EyeSize = 0.035f, MouthHeight = 1.415f };

    /// <summary>
    /// Bust has to come first, since it lays the bones that Skirt then names. A null mood is for
    /// the figure in the world.
    /// </summary>
    public static readonly Sculpt Figure = new("orvin", cell: 0.013f, triangles: 5000, s =>
    {
        Bust(s, mood: null);
        Skirt(s);
    });

    public static readonly Sculpt Staff = new("orvin-staff", cell: 0.008f, triangles: 500, s =>
    {
        s.Strand("root", new(0, 0, -1), new(0.04f, 0, 0), new(0, 0, 0.62f), 0.016f, 0.024f, wood).Hard();
        // The crook starts at 0.6, a little inside the shaft's end at 0.62. The next strand begins
        // at the very point and thickness (0.022) where this one ends, so the curve has no step in
        // it.
        s.Strand("root", new(0, 0, 0.6f), new(-0.2f, 0, 0.8f), new(-0.02f, 0, 0.92f), 0.026f, 0.022f, wood).Soft(0.01f);
        s.Strand("root", new(-0.02f, 0, 0.92f), new(0.16f, 0, 0.94f), new(0.12f, 0, 0.76f), 0.022f, 0.012f, wood).Soft(0.01f);
        s.Gem("root", new(0.015f, 0, 0.79f), 0.06f, light).Hard().Glowing(0.9f);
    });

    /// <summary>
    /// He belongs under "NPCs". The story switches him on, and the end of his talk switches him off, each with a puff. He
    /// arrives with his back to where he is meant to look.
    /// </summary>
    public static SceneObject Create(Vector3 at = default, float yaw = 0, string name = "Orvin") => new(name, at, yaw)
    {
        new OnDisableAddOrvinEffect { OnEnableAddEffect = true },
        new SceneObject("orvin")
        {
            new ModelView(Figure),
            new Animator { States = OrvinMoves.All, OverlayBones = ["neck", "armR"] },
            // He faces the wrong way, and means it.
            new Talker { Who = DialogPortraitTypes.ORVIN },
            new ComesAndGoes(),
            new SceneObject("handL") { new OnBone("handL"), new SceneObject("Staff", at: new(0.03f, -0.09f, 0)) { new ModelView(Staff) } },
        },
    };

    /// <summary>Of the one who comes and goes. Without it he has both hands free.</summary>
    public static SceneObject? StaffInHand => WorldGame.IfAny?.OrvinNPC?.Child("orvin/handL/Staff");

    /// <summary>In the days after the story. Now and then he casts something.</summary>
    public static SceneObject AtHome(Spot place)
    {
        var orvin = Create(place.OnGround(), place.Yaw, "Orvin at home");
        // The 1.8 seconds are the length of the cast clip in OrvinMoves. If that clip gets longer,
        // this number has to follow, or he is called away before the end.
        orvin.Add(new Pastime { Round = [("Orvin_Idle", 9), ("Orvin_Cast", 1.8f)] });
        return orvin;
    }

    /// <summary>All of him that a portrait shows.</summary>
    public static void Bust(Sculptor s, DialogMoodTypes? mood)
    {
        build.Bones(s);
        // An extra bone for the hat's tip, under the head. It must exist before Hat puts shapes on
        // it, and OrvinMoves bends it by the same name.
        s.Bone("cloth", "head", new(0, 1.84f, -0.08f));
        Folk.Chest(s, robe, belly: 0.14f);
        Folk.Sleeves(s, build, robe, shoulder: 0.066f, wrist: 0.082f);
        s.BothSides((side, x) =>
        {
            // The golden cuff is turned by the arm's own spread, mirrored by x, so that it sits
            // square on the sleeve.
            s.Detail(0.009f, () => s.Ring("fore" + side, build.Arm(x, 0.41f), 0.07f, 0.014f, gold).Turned(0, 0, x * build.ArmsSpread).Hard());
            build.Hand(s, side, x, 0.26f, skin);
        });
        Folk.Head(s, skin, jowls: 0.95f);
        Features.ShowUpperFace(s, mood);
        Beard(s);
        Features.ShowMouth(s, mood);
        Moustache(s);
        Folk.Nose(s, length: 0.045f, tip: 0.032f, skin, nose);
        Hat(s);
    }

    static void Beard(Sculptor s) => s.Detail(0.011f, () =>
    {
        // The chin's mass comes first; the long strand and the side locks then grow out of it,
        // softly blended. All are on the head bone, so the beard follows every nod as one piece.
        s.Ball("head", new(0, 1.39f, 0.075f), 0.105f, white).Squashed(1.12f, 0.85f, 1).Soft(0.03f);
        s.Strand("head", new(0, 1.35f, 0.1f), new(0, 1.12f, 0.22f), new(0.04f, 0.92f, 0.22f), 0.09f, 0.012f, white).Soft(0.03f);
        s.BothSides((_, x) =>
        {
            s.Strand("head", new(x * 0.135f, 1.5f, 0.03f), new(x * 0.13f, 1.3f, 0.13f), new(x * 0.05f, 1.08f, 0.19f), 0.04f, 0.018f, white).Soft(0.02f);
            s.Strand("head", new(x * 0.13f, 1.62f, -0.06f), new(x * 0.22f, 1.5f, -0.06f), new(x * 0.17f, 1.33f, -0.08f), 0.05f, 0.018f, white).Soft(0.02f);
        });
        s.Limb("head", new(0, 1.56f, -0.07f), new(0, 1.38f, -0.1f), 0.125f, 0.085f, white).Soft(0.03f);
    });

    /// <summary>
    /// Paler than the beard's white: it has the same 0xFAFAFF as the brows in Features, so the two
    /// should change together.
    /// </summary>
    static void Moustache(Sculptor s) => s.Detail(0.007f, () => s.BothSides((_, x) =>
        s.Strand("head", new(x * 0.015f, 1.468f, 0.175f), new(x * 0.1f, 1.47f, 0.19f), new(x * 0.12f, 1.38f, 0.16f), 0.021f, 0.007f, 0xFAFAFF).Soft(0.008f)));

    // Pushed back from the brows, with a tip that gave up long ago.
    static void Hat(Sculptor s) => s.Detail(0.01f, () =>
    {
        // The brim is a ball pressed to about 0.024 either way. The golden band below has the same
        // turn of (-17, 0, 4), and the two must tilt together or the band stands askew.
        s.Ball("head", new(0, 1.67f, -0.03f), 0.27f, robe).Squashed(1, 0.09f, 1).Turned(-17, 0, 4).Soft(0.02f);
        s.Limb("head", new(0, 1.7f, -0.04f), new(0, 1.87f, -0.085f), 0.14f, 0.075f, robe).Soft(0.02f);
        // Starts exactly where the crown ends, with nearly its thickness, but on the cloth bone,
        // whose pivot lies just beneath. So the tip can flop without tearing away from the crown.
        s.Strand("cloth", new(0, 1.87f, -0.085f), new(0.02f, 2.08f, -0.12f), new(0.19f, 1.95f, -0.12f), 0.072f, 0.016f, robe).Soft(0.02f);
        // Hollows out the hat from below. The ball reaches from about y 1.14 to 1.66, where face
        // and beard are too, so keep it within the hat's own Detail.
        s.Ball("head", new(0, 1.4f, 0.07f), 0.27f, lining).Squashed(1.3f, 0.98f, 1.3f).Carving().Hard();
        s.Detail(0.008f, () =>
        {
            s.Ring("head", new(0, 1.715f, -0.042f), 0.138f, 0.016f, gold).Squashed(1, 1.5f, 1).Turned(-17, 0, 4).Hard().Shining(0.4f);
            s.Gem("cloth", new(0.205f, 1.91f, -0.12f), 0.036f, gold).Hard().Shining();
        });
    });

    static void Skirt(Sculptor s)
    {
        s.Detail(0.014f, () =>
        {
            s.Limb("hips", new(0, 0.9f, 0), new(0, 0.16f, -0.01f), 0.145f, 0.27f, robe).Squashed(1, 1, 0.9f).Soft(0.02f);
            // Seven folds at 25, 76 and so on to 331 degrees. Seven steps of 51 make 357, so the
            // last gap is only 3 degrees wider than the rest. Each fold runs outward as it falls,
            // from 0.12 at the waist to 0.235 near the hem.
            for (var fold = 0; fold < 7; fold++)
            {
                var way = Vector3.Transform(Vector3.UnitZ, Angles.Turn(fold * 51 + 25));
                s.Limb("hips", way * 0.12f + new Vector3(0, 0.8f, 0), way * 0.235f + new Vector3(0, 0.1f, 0), 0.015f, 0.05f, robe).Soft(0.03f);
            }
            // The skirt's lower end is round and would reach below the ground; this cuts it to a
            // level hem. The next box only paints a golden border just above the cut.
            s.Box("hips", new(0, -0.24f, 0), new(1, 0.3f, 1), 0, lining).Carving().Hard();
            s.Box("hips", new(0, 0.11f, 0), new(1, 0.03f, 1), 0, gold).Painting().Hard();
        });
        // Nobody sees his knees until he sits down.
        s.Detail(0.02f, () => s.BothSides((side, x) =>
        {
            // Thigh and shin pieces meet at the same point of the knee with the same radius of
            // 0.095, so the robe stays closed there when OrvinMoves bends the shins for his seat.
            s.Limb("leg" + side, build.Leg with { X = x * 0.08f }, build.Knee with { X = x * 0.1f }, 0.06f, 0.095f, robe).Soft(0.02f);
            s.Limb("shin" + side, build.Knee with { X = x * 0.1f }, new(x * 0.11f, 0.17f, 0), 0.095f, 0.105f, robe).Soft(0.02f);
        }));
        s.Detail(0.01f, () =>
        {
            s.Ring("spine", new(0, 0.9f, 0), 0.145f, 0.018f, gold).Squashed(1, 1, 0.92f).Hard();
            s.BothSides((side, x) =>
                s.Strand("foot" + side, new(x * 0.11f, 0.045f, 0.05f), new(x * 0.13f, 0, 0.32f), new(x * 0.14f, 0.12f, 0.35f), 0.05f, 0.012f, 0xA83232).Hard());
        });
    }

    sealed class ComesAndGoes : Component
    {
        protected override void WhenEnabled()
        {
            // Played at each switching on, since he can come more than once; the arrival state
            // leads on to idle by itself.
            Get<Animator>()?.Play(OrvinMoves.Arrival, 0);
            Smoke();
        }

        protected override void WhenDisabled() => Smoke();

        // Enough to hide a whole wizard, and it stays when he has gone. Not while the world is being built or taken down.
        void Smoke()
        {
            if (Effects.EffectsPlaceholder is not { } effects) return;
            // Three billows at heights 0, 0.5 and 1.1 cover him from foot to head. The holder
            // lives for 1.5 seconds, longer than the puffs' 0.9, so none is cut short.
            effects.Add(new SceneObject("Orvin's smoke", Owner.Position)
            {
                new DestroyAfterTimeout { timeout = 1.5f },
                ((float[])[0, 0.5f, 1.1f]).Select(static height => new SceneObject("Billow", at: new(0, height, 0))
                {
                    EffectKit.Puff(smoke, size: 1.5f, count: 14, speed: 2.2f, seconds: 0.9f, gravity: -0.6f),
                }),
            });
        }
    }
}
