using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A roar, an entrance, a death: one movement or two, that belong to no exchange of blows.</summary>
public sealed class SpecialMoveData(string name, MoveData.MoveTypes moveType = MoveData.MoveTypes.Other) : MoveData(name, moveType)
{
    public string firstAnimName { get; init => (field, FirstAnimInt) = (value, HashOf(value)); } = "";
    public string secondAnimName { get; init => (field, SecondAnimInt) = (value, HashOf(value)); } = "";

    public int FirstAnimInt { get; private init; }
    public int SecondAnimInt { get; private init; }

    public float firstAnimSpeed { get; init; } = 1;
    public float secondAnimSpeed { get; init; } = 1;

    /// <summary>Goes back to idling by itself. Otherwise whoever began the move is told of its end.</summary>
    public bool finishToIdle { get; init; } = true;

    public bool crossFadeFirst { get; init; } = true;
    public float crossFadeFirstTime { get; init; } = 0.15f;
    public bool crossFadeSecond { get; init; }
    public float crossFadeSecondTime { get; init; } = 0.15f;

    public SceneObject? FxPrefab { get; init; }
    public Vector3 fxLocalOffset { get; init; }
    public float FxAtNormTime { get; init; }

    public CameraManager.ShakeTypes shakeType { get; init; } = CameraManager.ShakeTypes.None;
    public float shakeNormTime { get; init; }
    public float shakeIntensity { get; init; }
    public float shakeDuration { get; init; }
    public float shakeSmoothStart { get; init; }
    public float shakeSmoothEnd { get; init; }
}
