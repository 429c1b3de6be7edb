using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>One motion that belongs to no exchange of blows: a stance, a walk, a roar, a death.</summary>
public sealed record Act(Motion Motion, [CallerMemberName] string Name = "") : Move(Name)
{
    public bool Loops { get; init; }
    /// <summary>He keeps its last posture, instead of going back to his stance. A taunt within a sequence must.</summary>
    public bool Stays { get; init; }
    /// <summary>It begins in its own first posture, whatever he did before.</summary>
    public bool IsAbrupt { get; init; }
    public float Pace { get; init; } = 1;

    /// <summary>What flies off him, at which second, and where.</summary>
    public (SceneObject Effect, float At, Vector3 Place)? Shows { get; init; }
    /// <summary>How hard the camera shakes as it begins.</summary>
    public float Quake { get; init; }

    public override SpecialMoveData Data => new(Name)
    {
        firstAnimName = Name, firstAnimSpeed = Pace, finishToIdle = !Stays, crossFadeFirst = !IsAbrupt,
        FxPrefab = Shows?.Effect, FxAtNormTime = Shows?.At / Motion.Length ?? 0, fxLocalOffset = Shows?.Place ?? default,
        shakeType = Quake > 0 ? CameraManager.ShakeTypes.Random : CameraManager.ShakeTypes.None,
        shakeIntensity = Quake, shakeDuration = 0.22f, shakeSmoothEnd = 0.1f,
    };

    /// <summary>As the way in which somebody stands.</summary>
    public GenericAnimData AsStance => new(Name) { animName = Name, animSpeed = Pace };

    public override IEnumerable<(string, Clip)> Clips => [Loops ? Loop(Name, Motion) : Once(Name, Motion)];

    public static implicit operator SpecialMoveData(Act act) => act.Data;
}
