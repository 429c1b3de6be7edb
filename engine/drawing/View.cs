using System.Numerics;

namespace Engine;

/// <summary>What one camera sees in this frame, handed to everyone who draws.</summary>
readonly record struct View(
    Camera Camera, Vector3 Eye, Vector3 Right, Vector3 Up, Vector3 Forward,
    Matrix4x4 ToEye, Matrix4x4 ToScreen, uint Layers, int Width, int Height)
{
    /// <summary>From the world to clip space, in the order that System.Numerics multiplies.</summary>
    public Matrix4x4 WorldToClip => ToEye * ToScreen;
}
