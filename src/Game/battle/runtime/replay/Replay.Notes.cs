using System.Globalization;
using System.Text;

public partial class Replay
{
    /// <summary>Events that change a battle besides the players' operations, mostly between two of its frames.</summary>
    internal enum NoteKind
    {
        /// <summary>The battle starts to wait for lessons.</summary>
        Wait,

        /// <summary>The lessons that the battle waited for are over.</summary>
        GoOn,

        /// <summary>A lesson gives an order; the value is its record.</summary>
        Order,

        /// <summary>The player takes a found card; the value is its index.</summary>
        FoundCard,

        /// <summary>Something happens at a position on the screen; the values are its fixed-point coordinates.</summary>
        Place,

        /// <summary>The battle is ended from outside; the first value is 1 when it counts as won, the second when the player has left.</summary>
        End,
    }

    internal readonly record struct Note(int Frame, NoteKind Kind, int Value, int Second);

    // Written last, since older versions stop reading after the log.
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
