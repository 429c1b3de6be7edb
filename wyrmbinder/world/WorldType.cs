namespace Wyrmbinder;

/// <summary>The worlds of the game. Their names are part of saved keys.</summary>
public enum WorldType { FRISEL, KELMAR, VURNA, OSKUN, SKAE, DROSK }
