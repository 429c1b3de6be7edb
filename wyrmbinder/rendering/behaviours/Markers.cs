using Engine;

namespace Wyrmbinder;

// These do nothing in the game. They carry what a maker has to say about an object to his tools.

/// <summary>Marks something to be looked at.</summary>
public sealed class LookObject : Component;

/// <summary>Marks an object whose models may be made into one.</summary>
public sealed class AutoMergeMeshes : Component
{
    public bool makeNoLongerReadable = true, makeTemplate;
}

/// <summary>Says where merged models are to be kept.</summary>
public sealed class AutoMergeMeshesSettings : Component
{
    public string destinationPath = "";
}

/// <summary>Marks an object that may become a template.</summary>
public sealed class AutoTemplate : Component;

/// <summary>Says whether and where such templates are to be kept.</summary>
public sealed class AutoTemplateSettings : Component
{
    public bool exportTemplates = true;
    public string destinationPath = "";
}
