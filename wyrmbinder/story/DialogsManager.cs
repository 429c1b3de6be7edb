namespace Wyrmbinder;

/// <summary>Shows what is said, line after line. The lines are the objects below it.</summary>
public sealed class DialogsManager : Manager<DialogsManager>
{
    public static DialogsManager? Instance => Get();

    public bool IsInDialog { get; set; }
}
