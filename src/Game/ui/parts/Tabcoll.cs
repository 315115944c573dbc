/// <summary>Moves the keyboard focus between the input fields of a form with Tab and Return. The game doesn't use this.</summary>
public class Tabcoll : Component
{
    /// <summary>Whether the focus moves forwards; otherwise it moves backwards.</summary>
    public bool isArrayType = true;

    private List<SceneObject> _fields = [];

    /// <summary>The field after the given one; after the last one, the first.</summary>
    public SceneObject NextInput(SceneObject input) => _fields[(IndexNow(input) + 1) % _fields.Count];

    public SceneObject LastInput(SceneObject input) => _fields[(IndexNow(input) + _fields.Count - 1) % _fields.Count];

    /// <summary>The field's index in the form; 0 for other objects.</summary>
    public int IndexNow(SceneObject input) => Math.Max(0, _fields.IndexOf(input));

    protected override void OnStarted() => _fields = [.. Owner.GetAllBelow<InputField>(includeInactive: true).Select(field => field.Owner)];

    // Runs after the fields have handled their keys, so that the next field doesn't handle this key press, too.
    protected override void OnAfterFrame()
    {
        if (!Input.KeyPressed(Key.Tab) && !Input.KeyPressed(Key.Return) || PointerEvents.Selected?.Owner is not { } selected || !_fields.Contains(selected))
            return;
        PointerEvents.Select((isArrayType ? NextInput(selected) : LastInput(selected)).Get<InputField>());
    }
}
