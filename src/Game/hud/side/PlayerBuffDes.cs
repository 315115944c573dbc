/// <summary>Tells what the buffs of the five colours do, and which of them are on. The game doesn't use this.</summary>
public class PlayerBuffDes : Component
{
    public void Init()
    {
        SetPurpleActive(true);
        SetRedActive(true);
        SetGreenActive(true);
        SetYellowActive(true);
        SetBlueActive(true);
    }

    public void SetActive(bool isActive) => Owner.SetActive(isActive);

    public void SetRedActive(bool isActive) => Switch("Red", isActive);

    public void SetBlueActive(bool isActive) => Switch("Blue", isActive);

    public void SetYellowActive(bool isActive) => Switch("Yellow", isActive);

    public void SetGreenActive(bool isActive) => Switch("Green", isActive);

    public void SetPurpleActive(bool isActive) => Switch("Purple", isActive);

    private void Switch(string colour, bool isActive)
    {
        Owner.Part($"{colour}/On").SetActive(isActive);
        Owner.Part($"{colour}/Off").SetActive(!isActive);
    }
}
