namespace Engine;

/// <summary>What a host reports of the player's hands; the game reads it through <see cref="Touches"/>.</summary>
sealed class InputState
{
    public void TakeTouches(List<Touch> into) { }
}
