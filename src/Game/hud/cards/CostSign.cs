/// <summary>The bracket over the energy that the pressed card will take.</summary>
public class CostSign
{
    private SceneObject _parent = null!;
    private SceneObject _middle = null!;
    private SceneObject _sideRight = null!;

    public void SetParams(SceneObject parent)
    {
        _parent = parent;
        _middle = parent.Part("Middle");
        _sideRight = parent.Part("SideRight");
    }

    public void SetActive(bool isActive) => _parent.SetActive(isActive);

    public void SetLength(float length)
    {
        _middle.LocalScale = new(length / 100, 1, 1);
        _sideRight.LocalPosition = _sideRight.LocalPosition with { x = length };
    }

    public void SetFront() => _parent.SetAsLastSibling();
}
