using System.Numerics;

namespace Engine;

/// <summary>A mover or body has touched something solid. The normal is the way the other surface faces.</summary>
public readonly record struct Contact(Collider Other, Vector3 Point, Vector3 Normal)
{
    /// <summary>Tells the components of the object that did the touching.</summary>
    internal void Tell(SceneObject who)
    {
        for (var i = 0; i < who.Components.Count; i++)
        {
            var component = who.Components[i];
            if (!component.Facts.HearsContacts || !component.IsCreated || !who.IsActive) continue;
            try { component.WhenTouched(this); }
            catch (Exception e) { Log.Error(component, e); }
        }
    }
}
