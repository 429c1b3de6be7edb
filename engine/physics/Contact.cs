using System.Numerics;

namespace Engine;

/// <summary>A mover or body has touched something solid. The normal is the way the other surface faces.</summary>
public readonly record struct Contact(Collider Other, Vector3 Point, Vector3 Normal)
{
    /// <summary>Tells all components of an object, enabled or not.</summary>
    internal void Tell(SceneObject who, ContactKind kind)
    {
        for (var i = 0; i < who.Components.Count && who.IsActive; i++)
        {
            var component = who.Components[i];
            if (!component.Facts.HearsContacts || !component.IsCreated) continue;
            try
            {
                if (kind == ContactKind.Entered) component.WhenEntered(Other);
                else if (kind == ContactKind.Left) component.WhenLeft(Other);
                else component.WhenTouched(this);
            }
            catch (Exception e) { Log.Error(component, e); }
        }
    }
}

enum ContactKind { Entered, Left, Touched }
