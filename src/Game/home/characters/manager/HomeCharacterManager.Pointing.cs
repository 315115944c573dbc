namespace tarn.home;

public partial class HomeCharacterManager
{
    private const int Captain = 70000067;
    private const int OtherCaptain = 70000063;
    private bool _isPressOnScreen;

    /// <summary>Sends the captain to where the player clicks, or beside the character that stands there.</summary>
    public void Update()
    {
        // A button may close its panel before the release is seen here.
        if (Input.ButtonPressed())
            _isPressOnScreen = PointerEvents.Pointer.IsMeantForAnother || Home.cam?.IsPointerOverSceneObject(Input.Pointer) == true;
        if (Home is not { homeMode: HomeMode.TrainMode or HomeMode.TrainInnerMode, cam: { } camera } || !Input.ButtonReleased() || Input.HasLostFocus || _isPressOnScreen)
            return;
        // The press may have moved the camera or put a character down. The camera's own drag begins with every press.
        if (camera._isMoving || Home.moveCharacter is not null || camera.IsPointerOverSceneObject(Input.Pointer) || (GetCharacterById(Captain) ?? GetCharacterById(OtherCaptain)) is not { curTile: { } here } walker)
            return;
        if (!camera.IsPointInCamera(here.centerPosition) || walker.IsIn(enCharacterStates.work))
            return;
        if (camera.GetPointTileVo(Input.Pointer) is { } target && target != here)
            Lead(walker, Places.Aside(walker, target) ?? target);
    }

    private static void Lead(HomeCharacter walker, TileVO target)
    {
        if (target.roomIdx != walker.curTile!.roomIdx || !walker.HasWay(target))
        {
            walker.Halt();
            // The click before this one has stopped its behaviour.
            if (walker.inClickNav)
                walker.ResetAIPart();
            return;
        }
        // Led already, it only turns.
        if (!walker.inClickNav)
            walker.Begin();
        walker.inClickNav = true;
        walker.movePart!.MovePos(target);
    }
}
