namespace Wyrmbinder;

/// <summary>Teaches the keys of a fight.</summary>
public sealed class UICombatTutorialWebPopup : UILessonPopup;
