namespace Wyrmbinder;

/// <summary>Teaches the keys of the road.</summary>
public sealed class UIMovementTutorialWeb : UILessonPopup;
