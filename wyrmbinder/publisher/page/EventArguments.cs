namespace Wyrmbinder.Publisher;

/// <summary>Something that a service has to say.</summary>
public record MessageEventArgs(string Message);

/// <summary>Why the page could not do what was asked.</summary>
public sealed record FailedEventArgs(int Code, string Message) : MessageEventArgs(Message);

/// <summary>A notice that nothing takes.</summary>
public sealed record UndefinedEventArgs(string NoticeID, string Json);

/// <summary>The pool in which somebody wants to be ticked.</summary>
public sealed record UpdateEventArgs(int RequestedUpdatePool);
