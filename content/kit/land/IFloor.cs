namespace Content;

/// <summary>What things stand on: the ground of a world, or a ledge, a roof or the bottom of a cave above or below it.</summary>
public interface IFloor
{
    float Height(float x, float z);
}
