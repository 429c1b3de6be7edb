using Workshop;

namespace Content;

/// <summary>The hero's shield with the arms of each emblem. They sit on the arm as <see cref="Weapons.Shield"/> does.</summary>
public static class EmblemShields
{
    public static readonly Sculpt
        Wall = Shield("wall", Arms.Wall), Wolf = Shield("wolf", Arms.Wolf), Healing = Shield("healing", Arms.Healing),
        Kelmar = Shield("kelmar", Arms.Kelmar), Frisel = Shield("frisel", Arms.Frisel), Oak = Shield("oak", Arms.Oak), Castle = Shield("castle", Arms.Castle);

    static Sculpt Shield(string name, Arms arms) => new("shield-of-" + name, cell: 0.01f, triangles: 1300, s =>
    {
        // In a fight one sees mostly its back, so that has the colour too.
        s.Ball("root", new(-0.055f, 0, 0), 0.275f, arms.Field).Squashed(0.12f, 1, 1).Hard().Shining(0.3f);
        s.Detail(0.01f, () => s.Ring("root", new(-0.055f, 0, 0), 0.262f, 0.03f, arms.Rim).Turned(0, 0, 90).Hard().Shining());
        s.Detail(0.005f, () => arms.Design(new(s, middle: new(-0.088f, 0, 0), right: new(0, 0.21f, 0), up: new(0, 0, 0.21f))));
    });
}
