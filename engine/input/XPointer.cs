/*
 * Turns the X server's pointer events into changes of the shared input state. The constructor
 * opens a connection, finds the window and selects events on it. Read then empties the queue, and
 * Hear passes each event on as a finger, wheel or mouse action. The touch table carries a finger
 * from its beginning to its end across calls.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Mouse and touch screen, heard from the X server itself: the window library knows of no fingers, and misses clicks that
/// are shorter than a frame.
/// </summary>
sealed unsafe partial class XPointer : IPointer
{
    const int AllPointers = 1, ButtonPress = 4, ButtonRelease = 5, Motion = 6, TouchBegin = 18, TouchUpdate = 19, TouchEnd = 20;
    /// <summary>News of the window itself. Drawing into one that is gone would crash the driver.</summary>
    const int ItsFate = 1 << 17, Destroyed = 17;
    const int LeftButton = 1, WheelUp = 4, WheelDown = 5, MadeFromTouch = 1 << 16;

    readonly InputState input;
    readonly nint display;
    /// <summary>
    /// From the server's touch number to the finger it was given; a touch that found none free is
    /// not entered, so its later events match no case.
    /// </summary>
    readonly Dictionary<int, Press> touches = [];

    public XPointer(InputState input)
    {
        this.input = input;
        // Event selections are kept for each connection, so those made on this one leave the
        // window library's own as they are.
        display = XOpenDisplay(0);
        // Windows of others may vanish while one asks for them; without this the process would end.
        XSetErrorHandler(&Ignore);
        XSetIOErrorHandler(&LoseServer);
        var (major, minor) = (2, 2);
        if (XIQueryVersion(display, ref major, ref minor) != 0) Log.Warn("This screen knows neither mouse nor fingers (XInput 2.2).");
        var mask = 1 << ButtonPress | 1 << ButtonRelease | 1 << Motion | 1 << TouchBegin | 1 << TouchUpdate | 1 << TouchEnd;
        // The highest bit is 20, so one int holds the whole mask.
        var events = new EventMask { Device = AllPointers, Length = sizeof(int), Mask = &mask };
        var window = FindWindow(XDefaultRootWindow(display));
        XISelectEvents(display, window, &events, 1);
        XSelectInput(display, window, ItsFate);
    }

    public void Read(int height)
    {
        // XNextEvent would block on an empty queue, hence the question before each call.
        while (XPending(display) > 0)
        {
            var any = new Cookie();
            XNextEvent(display, &any);
            if (any.Type == Destroyed) Game.EndWithoutWindow();
            if (XGetEventData(display, &any) == 0) continue;
            // X counts downwards from the top: with a height of 600, 100 becomes 500. The data is
            // freed right after, so Hear must not keep the pointer.
            Hear(any.Kind, any.Data, new((float)any.Data->X, (float)(height - any.Data->Y)));
            XFreeEventData(display, &any);
        }
    }

    void Hear(int kind, PointerEvent* what, Vector2 at)
    {
        switch (kind)
        {
            case TouchBegin when input.FreeFinger() is { } free:
                touches[what->Detail] = free;
                input.Pointer = null;
                free.Begin(at);
                break;
            case TouchUpdate when touches.TryGetValue(what->Detail, out var finger):
                finger.Move(at);
                break;
            case TouchEnd when touches.Remove(what->Detail, out var finger):
                finger.Move(at);
                finger.End();
                break;
            case ButtonPress when what->Detail is WheelUp or WheelDown:
                input.TurnWheel(what->Detail == WheelDown ? 1 : -1);
                break;
            // The server also makes mouse events from touches; taking them would count one finger
            // twice. A wheel's release lands here too, and only moves the mouse.
            case ButtonPress or ButtonRelease or Motion when (what->Flags & MadeFromTouch) == 0:
                input.MoveMouse(at);
                if (kind == ButtonPress && what->Detail == LeftButton) input.Finger(0).Begin(at, isMouse: true);
                if (kind == ButtonRelease && what->Detail == LeftButton) input.Finger(0).End();
                break;
        }
    }

    public void Dispose() => XCloseDisplay(display);
}
