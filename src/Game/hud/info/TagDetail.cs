/// <summary>The name of a card's tag, and what it means.</summary>
public class TagDetail(SceneObject go)
{
    private readonly SceneObject _go = go;
    private readonly Label _name = go.Part<Label>("Name");
    private readonly Label _detail = go.Part<Label>("Des");

    public void SetTag(string name, string detail) => (_name.Text, _detail.Text) = (name, detail);

    public void SetActive(bool isActive) => _go.SetActive(isActive);
}
