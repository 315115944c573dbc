namespace tarn.home;

public partial class HomeManager
{
    /// <summary>A preview of a pile on top of another.</summary>
    public SceneObject? tempPileUpObj;

    public void InstantiateTempPileUpObj(HomeFurniture furniture, HomeFurniture target)
    {
        DestoryTempPileUpObj();
        var place = target.container!;
        tempPileUpObj = new SceneObject("TempPileUpObj", place.Parent) { LocalPosition = place.LocalPosition };
        var top = target.GetHighestFurniture();
        var under = top.view!.Position;
        var height = top.BoxBounds.Size.y + (float)(target.skinCA?.pileUpOffsetZ ?? 0) - furniture.GetLowestFurniture().GetBaseHeight();
        foreach (var piece in (HomeFurniture[])[furniture, .. furniture.furGroup])
        {
            var copy = piece.container!.Clone(tempPileUpObj);
            if (piece.PosZ == 0)
                copy.Find("BaseView")?.SetActive(false);
            copy.Position = under + new Vector3(0, height, 0);
        }
        foreach (var box in tempPileUpObj.GetAllBelow<BoxCollider>(includeInactive: true))
            box.Enabled = false;
        foreach (var hitBox in tempPileUpObj.GetAllBelow<HitBox>(includeInactive: true))
            hitBox.Enabled = false;
    }

    public void DestoryTempPileUpObj()
    {
        if (Alive(tempPileUpObj))
            tempPileUpObj.DestroyNow();
        tempPileUpObj = null;
    }
}
