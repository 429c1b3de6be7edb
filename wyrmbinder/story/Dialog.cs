using Engine;

namespace Wyrmbinder;

/// <summary>A line that is said. Its object's name is the key of its text.</summary>
public sealed class Dialog : Component
{
    /// <summary>What is shown while there is no translation.</summary>
    public string DialogText = "";
    public Dialog? NextDialog;
    /// <summary>Seconds until the next line; 0 waits for the player.</summary>
    public float Duration;

    /// <summary>Who hears <see cref="FunctionName"/> when the talk ends with this line.</summary>
    public SceneObject? Caller;
    public string FunctionName = "";
    public bool TriggerSpecificEvent, OnCloseDialog;
    /// <summary>The talk ends, but what it belongs to goes on.</summary>
    public bool DontReactivateHUD;
}
