using Engine;
using Wyrmbinder;
using static Wyrmbinder.WorldEntity;

namespace Content;

// What the story changes in the world. It changes in the moment in which a quest is done, and is still so after a restart.
public abstract partial class Chapter
{
    /// <summary>Things, people and beasts that are simply there.</summary>
    protected void Always(params IEnumerable<SceneObject> things)
    {
        foreach (var thing in things) Story.Add(thing);
    }

    /// <summary>There until the quest is done: the fence.</summary>
    protected void Until(Quest quest, params IEnumerable<SceneObject> things) => Place(things, QuestRequirementForEntity.NotCompleted, quest);

    /// <summary>There once the quest is done: what is left of the fence.</summary>
    protected void After(Quest quest, params IEnumerable<SceneObject> things) => Place(things, QuestRequirementForEntity.Completed, quest);

    /// <summary>There while the player is at the quest.</summary>
    protected void During(Quest quest, params IEnumerable<SceneObject> things) => Place(things, QuestRequirementForEntity.QuestActive, quest);

    /// <summary>There unless the player is at the quest.</summary>
    protected void Unless(Quest quest, params IEnumerable<SceneObject> things) => Place(things, QuestRequirementForEntity.NotQuestActive, quest);

    /// <summary>There when one quest is done and another is not yet.</summary>
    protected void Between(Quest after, Quest until, params IEnumerable<SceneObject> things)
    {
        foreach (var entity in Place(things, QuestRequirementForEntity.Completed, after))
            entity.OtherRequirements = [new(QuestRequirementForEntity.NotCompleted, [until])];
    }

    /// <summary>Too large to carry: from the end of a quest on he drags it behind him, until he comes near the place where it belongs.</summary>
    /// <param name="until">It is there at the latest when this is done.</param>
    /// <param name="length">Of the thing, which points ahead.</param>
    /// <param name="delivered">What is there from then on.</param>
    protected void Drags(string name, Quest after, Quest until, SceneObject thing, float length, Mark to, SceneObject delivered, float within = 9)
    {
        (thing.Name, thing.LocalPosition, thing.LocalRotation) = ("Thing", default, System.Numerics.Quaternion.Identity);
        // Below an object of its own, so that what has hidden itself stays hidden.
        var there = Story.Add(new($"{name}, delivered") { delivered });
        Story.Add(new(name, to.At) { new Towed { Since = after, Until = until, To = to, Delivered = there, Within = within, Reach = length / 2 }, thing });
    }

    /// <summary>Whenever the world is entered with the quest done: for a change that is more than something being there or not.</summary>
    protected void Restore(Quest quest, params Direction[] directions) => Restore(Story, quest, directions);

    /// <summary>In the moment in which the quest is done, and whenever the world is entered from then on.</summary>
    protected void ForGood(Quest quest, params Direction[] directions)
    {
        AtTheEnd(Story, quest, directions);
        Restore(quest, directions);
    }

    static void Restore(Story story, Quest quest, params Direction[] directions)
    {
        var hook = story.Hook($"{quest.Owner.Name}_Restore", directions);
        hook.Add(new QuestCondition { IfCompletedQuest = quest, IfCompleted = { { hook, nameof(Stagehand.OnCue) } } });
    }

    /// <summary>A line across the way, at which somebody says why not, and the player is turned round. Hand it to <see cref="Until"/>.</summary>
    /// <param name="name">What the keys of its lines begin with.</param>
    protected SceneObject Barrier(string name, Mark place, float width, params Speech[] lines) => new(name, place.At, place.Yaw, layer: Layers.Volumes)
    {
        new BoxCollider { Size = new(width, 12, 1), IsTrigger = true },
        new PathBlocker { dialog = Story.Take(new(lines), name).First },
    };

    /// <summary>A place where something is said when the player first comes by, once in each visit to the world.</summary>
    /// <inheritdoc cref="Barrier"/>
    /// <param name="about">Whom it is about: they look at him, if he is there.</param>
    protected SceneObject Passing(string name, Mark place, float within, Talk talk, Actor? about = null)
    {
        talk.Before(about == null ? FaceToFace.Begin : FaceToFace.With(about, throughout: true));
        return Volume(name, place, within, new DialogTrigger { DialogToShow = Story.Take(talk, name).First, Deactivate = true });
    }

    /// <summary>The same for a scene. Only the hero begins it.</summary>
    protected static SceneObject Passing(string name, Mark place, float within, Cutscene scene) =>
        Volume(name, place, within, new CutsceneTrigger { CutsceneToPlay = scene, DisableCollider = true });

    /// <summary>The same for anything else.</summary>
    protected SceneObject Passing(string name, Mark place, float within, params Direction[] directions) =>
        Volume(name, place, within, new ReachTrigger { OnReach = { { Story.Hook(name, directions), nameof(Stagehand.OnCue) } } });

    /// <summary>Somebody sleeps in a place from now on, and this is its music. The fight that made him tired is praised softly.</summary>
    protected static void KeepLullaby(Place place, SoundName lullaby)
    {
        Scenes.Find(place.Name, inactiveToo: true)?.Get<Habitat>()?.Audio?.Music = lullaby.Name;
        GameplaysManager.IfAny?.CurrentBattleData?.EndsInSleep = true;
    }

    /// <summary>Orvin's doors let no iron through, so he begins each world without sword and shield.</summary>
    protected static Direction HasGear(bool hasIt) => new(() =>
    {
        if (WorldGame.IfWorld?.Player is not { } hero) return;
        hero.Sword.SetActive(hasIt);
        hero.Shield.SetActive(hasIt);
        hero.Scabbard.SetActive(true);
        hero.BackStuff.SetActive(false);
    });

    static SceneObject Volume(string name, Mark place, float within, Component trigger) => new(name, place.At, layer: Layers.Volumes)
    {
        new SphereCollider { Radius = within, IsTrigger = true }, trigger,
    };

    /// <summary>For a scene that does not say where he stands: he rests, with his sword and shield on his back.</summary>
    protected static Direction JoryPutsUpHisArms => new(static () => WorldGame.IfWorld?.Player.IdleCutscene());

    // A spawner has to lie right beside the others. All else goes below one object, so that what has hidden itself stays hidden.
    List<WorldEntity> Place(IEnumerable<SceneObject> placed, QuestRequirementForEntity when, Quest quest)
    {
        SceneObject[] things = [.. placed];
        var rest = new SceneObject($"{when} {quest.Owner.Name}") { things.Where(static thing => !IsFight(thing)) };
        return [.. things.Where(IsFight).Concat(rest.Children.Count > 0 ? [rest] : []).Select(whole => Bind(Story.Add(whole), when, quest))];
    }

    static WorldEntity Bind(SceneObject thing, QuestRequirementForEntity when, Quest quest)
    {
        var entity = new WorldEntity { questRequirement = when, questIDs = [quest] };
        thing.Add(entity);
        thing.Add(new WaitForQuestManager());
        return entity;
    }
}
