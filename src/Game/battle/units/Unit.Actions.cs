public partial class Unit
{
    public UnitAction GetAction(int id) => null!;

    public UnitAction? GetAction(Enum_Unit.BaseAction baseAction) => null;

    public bool ChangeAction(Enum_Unit.BaseAction baseAction, bool isForce) => false;

    public bool ChangeAction(UnitAction action, bool isForce) => false;
}
