using Engine;

namespace Wyrmbinder;

/// <summary>The tasks that the player has.</summary>
public sealed class UIQuestMenu : Component;
