namespace tarn.home;

// Lets scripts change the look of single pieces.
public partial class HomeManager
{
    private const string TipPath = "UI/Home/Tip";

    public void SetSubViewNum(int caId, int number) => GetFurnitureByCaId(caId)?.ForEach(piece => piece.SetSubViewNum(number));

    public void SetFurnitureTL(int caId, string tlPath) => GetFurnitureByCaId(caId)?.ForEach(piece => piece.SetFurnitureTL(tlPath));

    public void SetFurnitureEffectVisible(int caId, bool isVisible) => GetFurnitureByCaId(caId)?.ForEach(piece => piece.SetFurnitureEffectVisible(isVisible));

    public void RefreshFurPhotoFrame(string ufid, int index, bool state, string iconPath) => GetFurnitureByUfid(ufid)?.RefreshFurPhotoFrame(index, state, iconPath);

    public void ChangeFurLight(string ufid, Color color) => GetFurnitureByUfid(ufid)?.ChangeLight(color);

    public void ChangeFurMaterial(string ufid, string path) => GetFurnitureByUfid(ufid)?.ChangeMaterial(path);

    /// <summary>Puts the buttons for rewards and rubbish over a piece that has none.</summary>
    public void GiveTip(string ufid)
    {
        if (GetFurnitureByUfid(ufid) is not { } piece || Alive(piece.ClickButton) || Resources.GetRes<Template>(TipPath, this)?.Instantiate() is not { } made)
            return;
        piece.ClickButton = made.Get<FurnitureClickButton>();
        piece.ClickButton!.Furniture = piece;
    }

    /// <summary>The position of the first piece of a kind in the room in front of the camera; zero for none.</summary>
    public Vector3 GetCurRoomFurnitureTruePos(int furId)
    {
        if (camRoom < 0 || camRoom >= rooms?.Length || rooms?[camRoom] is not { } room || room.GetFurnitureByCaId(furId) is not [var piece, ..])
            return Vector3.Zero;
        var offset = piece.ca.IsOnFloor ? new Vector3(CellX * piece.PosX, 0, CellZ * piece.PosY) : new Vector3(CellX * piece.PosX, CellY * piece.PosY, 0);
        return room.model!.LocalPosition + offset;
    }
}
