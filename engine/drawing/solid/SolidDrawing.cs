using Raylib_cs;

namespace Engine;

/// <summary>Draws the sky and all models.</summary>
static class SolidDrawing
{
    // No lens begins so far ahead unless it is to see through what it is in.
    const float FromWithin = 0.7f;

    static readonly DrawList.Programs programs = SolidPrograms.Use;
    static readonly Shot shot = new();
    static Quality? quality;
    static Hills? hills;
    static int scene, rehearsedScene;
    static bool isRehearsed, hasLookedAhead;

    public static void Open()
    {
        Sky.Open();
        Grain.Open();
        Shadows.Open();
        GroundShade.Open();
    }

    /// <summary>What has to be done once a frame, before the cameras draw.</summary>
    public static void Prepare()
    {
        DrawList.Triangles = 0;
        if (quality != Quality.Current) SolidPrograms.KeepThoseOfThisQuality();
        if (scene != Scenes.Loads) Tracks.Forget();
        if (quality != Quality.Current || scene != Scenes.Loads)
        {
            (quality, scene, isRehearsed) = (Quality.Current, Scenes.Loads, false);
            Thrift.Forget();
        }

        ModelView.Moving.Clear();
        hills = null;
        foreach (var thing in ModelView.All)
        {
            thing.Seen.Refresh(thing);
            if (thing.Seen.Moves) ModelView.Moving.Add(thing);
            if (thing.HidesWhatIsBehind) hills = thing.Seen.AsHills(thing);
        }
        if (Camera.Main is not { } camera) return;
        // What stays for the whole scene comes now, and a driver keeps it in blocks that it fills only in part.
        if (!isRehearsed) Memory.IsFresh = true;
        var view = camera.Look();
        hills?.LookFrom(view.Eye);
        Shadows.Draw(view, Sun.Current, shot);
        GroundShade.Draw(view, shot.IsCut);
    }

    /// <summary>Finds out what a camera sees, which is the next to draw.</summary>
    public static void LookAhead(in View view)
    {
        if (view.Camera == Camera.Main) Thrift.Collect(view, hills, shot);
        else DrawList.Collect(Sight.Of(view), view.Layers);
        hasLookedAhead = true;
    }

    /// <summary>Shows the new shadows to all who look them up. It costs least when nothing waits to be drawn.</summary>
    public static void RenewShadows()
    {
        Shadows.Renew();
        GroundShade.Print?.Renew();
    }

    /// <summary>Draws what a camera sees over all that is there. False if that is nothing, so that nothing flat can be hidden.</summary>
    public static bool Draw(in View view, bool isFirst)
    {
        var isMain = view.Camera == Camera.Main;
        if (!hasLookedAhead) LookAhead(view);
        hasLookedAhead = false;
        if (DrawList.IsEmpty && !view.Camera.DrawsSky) return false;
        if (!isFirst) Gl.ClearDepth();
        RenewShadows();
        SolidPrograms.Begin(view);
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        // Outsides run clockwise, which the graphics library takes for the back.
        Rlgl.SetCullFace(0);
        DrawList.Draw(programs);
        // Who looks out of the ground sees the sky anywhere.
        if (view.Camera.DrawsSky) Sky.Draw(view, isMain && hills != null && view.Camera.Near < FromWithin ? hills.LowestSky(view) : -1);
        SolidPrograms.Interrupt();
        DrawList.DrawSheer(view.Camera.Replacement == null ? programs : static (_, _) => null);
        if (isMain && !isRehearsed)
        {
            Rehearsal.Run(isNew: rehearsedScene != scene);
            (isRehearsed, rehearsedScene) = (true, scene);
            Memory.IsFresh = false;
        }

        Rlgl.SetCullFace(1);
        Rlgl.EnableColorBlend();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        return true;
    }

    public static void Close()
    {
        SolidPrograms.Unload();
        MeshBuffer.UnloadAll();
        Texture.UnloadAll();
        Shadows.Close();
        GroundShade.Close();
        Grain.Close();
        Sky.Close();
        ModelView.Moving.Clear();
        (quality, hills) = (null, null);
    }
}
