using System.Diagnostics;
using System.Reflection;

namespace Workshop;

/// <summary>Says what is wrong with a description in one line that begins with the place where it is written.</summary>
static class Complaint
{
    public static string About(Exception e)
    {
        while (e is AggregateException or TargetInvocationException or TypeInitializationException && e.InnerException != null) e = e.InnerException;
        var text = e is InvalidDataException ? e.Message : $"{e.GetType().Name}: {e.Message}";
        var place = new StackTrace(e, fNeedFileInfo: true).GetFrames().FirstOrDefault(f => f.GetMethod()?.Module.Assembly != typeof(Complaint).Assembly && f.GetFileName() != null);
        return $"{(place == null ? "content" : $"{place.GetFileName()}({place.GetFileLineNumber()})")} : error : {text.ReplaceLineEndings(" ")}";
    }
}
