/*
 * Holds pairs that compare by value, such as RandomSet's weighted values.
 */
namespace Wyrmbinder;

public record struct RNXTuple<A, B>(A First, B Second);

public record struct Tuple<A, B>(A First, B Second);
