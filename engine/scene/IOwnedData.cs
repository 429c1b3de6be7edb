namespace Engine;

/// <summary>
/// Plain data that belongs to the component that holds it, and so is copied with it. Everything else that a field
/// refers to outside the copied tree is shared.
/// </summary>
public interface IOwnedData;
