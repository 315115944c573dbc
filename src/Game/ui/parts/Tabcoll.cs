/// <summary>Takes the keyboard from field to field of a form with Tab and Return. The game doesn't use this.</summary>
public class Tabcoll : Component
{
    /// <summary>Forwards, or back.</summary>
    public bool isArrayType = true;

    private List<SceneObject> _inputList = [];

    /// <summary>The field behind a given one; behind the last comes the first.</summary>
    public SceneObject NextInput(SceneObject input) => _inputList[(IndexNow(input) + 1) % _inputList.Count];

    public SceneObject LastInput(SceneObject input) => _inputList[(IndexNow(input) + _inputList.Count - 1) % _inputList.Count];

    /// <summary>The field's place in the form; 0 for anything else.</summary>
    public int IndexNow(SceneObject input) => Math.Max(0, _inputList.IndexOf(input));

    protected override void OnStarted() => _inputList = [.. Owner.GetAllBelow<InputField>(includeInactive: true).Select(field => field.Owner)];

    // After the fields have read their keys: the next one must not see this press too.
    protected override void OnAfterFrame()
    {
        if (!Input.KeyPressed(Key.Tab) && !Input.KeyPressed(Key.Return) || PointerEvents.Selected?.Owner is not { } selected || !_inputList.Contains(selected))
            return;
        PointerEvents.Select((isArrayType ? NextInput(selected) : LastInput(selected)).Get<InputField>());
    }
}
