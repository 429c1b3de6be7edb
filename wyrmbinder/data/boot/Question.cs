/*
 * Holds a question as plain data; its texts start empty, but the four Answers start as null.
 */
namespace Wyrmbinder;

/// <summary>A question with four answers.</summary>
public sealed class Question
{
    public string Text { get; set; } = "";
    public string Image { get; set; } = "";
    public string Movie { get; set; } = "";
    public uint CorrectAnswerIndex { get; set; }
    public string[] Answers { get; set; } = new string[4];
}
