using System.Globalization;
using System.Text;

public partial class Replay
{
    /// <summary>What changes a battle besides the players' operations, mostly between two of its frames.</summary>
    internal enum NoteKind
    {
        /// <summary>A lesson begins for which the battle waits.</summary>
        Wait,

        /// <summary>The lessons that the battle waited for are over.</summary>
        GoOn,

        /// <summary>A lesson gives an order; the value is its record.</summary>
        Order,

        /// <summary>The player takes a found card; the value is its place among them.</summary>
        FoundCard,

        /// <summary>Something happens at a place of the screen; the values are the place, in exact numbers.</summary>
        Place,

        /// <summary>The battle is ended from outside, such as by the player leaving; the values are 1 when it counts as won, and when the player has left it.</summary>
        End,
    }

    internal readonly record struct Note(int Frame, NoteKind Kind, int Value, int Second);

    // This comes last, since older readers stop after the log.
    private void WriteMore(StringBuilder text)
    {
        inputs.Write(text);
        text.Append(CultureInfo.InvariantCulture, $"#{notes.Count}");
        foreach (var note in notes)
            text.Append(CultureInfo.InvariantCulture, $"#{note.Frame}#{(int)note.Kind}#{note.Value}#{note.Second}");
    }

    private void ReadMore(ReplayReader fields)
    {
        inputs = BattleInputs.Read(fields);
        for (var left = fields.Whole(); left > 0; left--)
            notes.Add(new(fields.Whole(), (NoteKind)fields.Whole(), fields.Whole(), fields.Whole()));
    }
}
