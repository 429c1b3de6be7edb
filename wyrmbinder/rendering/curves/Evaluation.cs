using System.Numerics;

namespace RNX.Math;

/// <summary>How a <see cref="Curve"/> gets from one point to the next.</summary>
public enum Interpolation { Linear, CatmullRom }

/// <summary>A place on a curve.</summary>
/// <param name="f0">The position.</param>
/// <param name="f1">Its derivative along the arc, which is not of unit length.</param>
/// <param name="index">The arc.</param>
/// <param name="time">How far along the arc, from 0 to 1.</param>
public readonly record struct Evaluation(Vector3 f0, Vector3 f1, int index, float time);
