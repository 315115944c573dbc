namespace tarn.home;

// Pieces can stand on each other. All of a pile share one place, and each knows all others.
public partial class HomeFurniture
{
    /// <summary>The other pieces of its pile.</summary>
    public List<HomeFurniture> furGroup = [];

    /// <summary>What it would stand on if it were let go now.</summary>
    public HomeFurniture? tempPileUpFur;

    public List<BoxCollider> BoxColliders => viewPart.boxColliders;

    public List<BoxCollider> BaseBoxColliders => viewPart.baseBoxColliders;

    public Bounds BoxBounds => BoundsOf(BoxColliders);

    public Bounds BaseBoxBounds => BoundsOf(BaseBoxColliders);

    public bool IsPileUp() => furGroup.Count > 0;

    public HomeFurniture GetHighestFurniture() => furGroup.Find(other => other.PosZ == furGroup.Count) ?? this;

    public HomeFurniture GetLowestFurniture() => furGroup.Find(other => other.PosZ == 0) ?? this;

    public int GetCurFurPileUpLayer() => furGroup.Count + 1;

    public int GetMaxPileUpLayer() => Math.Max(ca.maxPileUpCount, furGroup.Count == 0 ? 0 : furGroup.Max(other => other.ca.maxPileUpCount));

    /// <summary>Whether its pile may stand on another.</summary>
    public bool CanPileUp(HomeFurniture toFur)
    {
        var allowed = GetLowestFurniture().ca.pileUpList;
        return allowed.Count > 0 && toFur.GetMaxPileUpLayer() >= GetCurFurPileUpLayer() + toFur.GetCurFurPileUpLayer()
            && allowed.Exists(kind => kind.id.id == toFur.GetHighestFurniture().ca.id);
    }

    public float GetSelfHeight(bool containsBase) =>
        (BoxColliders.Count > 0 ? BoxBounds.Size.y : (float)(skinCA?.furHeight ?? 0)) + (containsBase ? GetBaseHeight() : 0);

    public float GetBaseHeight() => BaseBoxColliders.Count > 0 ? BaseBoxBounds.Size.y : (float)(skinCA?.furBaseHeight ?? 0);

    public float GetHigherHeight() => furGroup.Where(other => other.PosZ > PosZ).Sum(other => other.GetSelfHeight(false));

    public float GetLowerHeight(bool containsBase) =>
        furGroup.Where(other => other.PosZ < PosZ).Sum(other => other.GetSelfHeight(containsBase && other.PosZ == 0));

    public void HideBase()
    {
        if (Alive(viewPart.baseView))
            viewPart.baseView.SetActive(false);
        SetHeight(view!.LocalPosition.y - GetBaseHeight());
    }

    public void ShowBase()
    {
        if (Alive(viewPart.baseView))
            viewPart.baseView.SetActive(true);
        SetHeight(GetBaseHeight());
    }

    public void ResetPileUpPos() => SetHeight(0);

    public void ShowCollider(bool setGroup) => SwitchColliders(true, setGroup);

    public void HideCollider(bool setGroup) => SwitchColliders(false, setGroup);

    /// <summary>Leaves its pile; the others stay one.</summary>
    public void ClearFurGroup()
    {
        foreach (var other in furGroup)
            other.furGroup.Remove(this);
        furGroup.Clear();
    }

    /// <summary>Puts its pile onto another, or takes it alone down to the floor.</summary>
    public void SetPileUpLayer(HomeFurniture? toFur, bool withoutChangePosZ)
    {
        if (toFur is null)
        {
            PosZ = 0;
            ShowBase();
            ClearFurGroup();
            RefreshOrder();
            _eventManager.Broadcast(Enum_Event.FurnitureFurGroupChange);
            return;
        }
        HomeFurniture[] pile = [.. furGroup, this];
        foreach (var piece in pile)
            piece.HideBase();
        var top = toFur.GetHighestFurniture();
        var (level, lift) = (top.PosZ + 1, top.GetSelfHeight(false) + top.view!.LocalPosition.y + (float)(top.skinCA?.pileUpOffsetZ ?? 0));
        foreach (var piece in pile)
        {
            piece.ReleaseTileVOContain();
            if (!withoutChangePosZ)
                piece.PosZ += level;
            piece.LoadBuild(toFur.PosX, toFur.PosY, toFur.roomIdx, null);
            piece.SetHeight(piece.view!.LocalPosition.y + lift);
        }
        Join([toFur, .. toFur.furGroup], [this, .. furGroup]);
        _eventManager.Broadcast(Enum_Event.FurnitureFurGroupChange);
        _homeManager.RefreshTiles(roomIdx, false);
    }

    /// <summary>Ends a drag and puts the piece onto the one it was held over, unless it is only released.</summary>
    public void ReleaseFurniture(bool onlyRelease)
    {
        if (tempPileUpFur is not { } target)
            return;
        _homeManager.DestoryTempPileUpObj();
        tempPileUpFur = null;
        if (onlyRelease)
            return;
        SetPileUpLayer(target, false);
        _luaManager.FurniturePileUp?.Invoke();
    }

    private static void Join(HomeFurniture[] lower, HomeFurniture[] upper)
    {
        foreach (var piece in lower)
            foreach (var other in upper)
                if (!piece.furGroup.Contains(other))
                    piece.furGroup.Add(other);
        foreach (var piece in upper)
            foreach (var other in lower)
                if (!piece.furGroup.Contains(other))
                    piece.furGroup.Add(other);
    }

    private void SetHeight(float height) => view!.LocalPosition = view.LocalPosition with { y = height };

    private void SwitchColliders(bool isOn, bool setGroup)
    {
        foreach (var collider in BoxColliders.Concat(BaseBoxColliders))
        {
            collider.Enabled = isOn;
            if (collider.Get<HitBox>() is { } hit)
                hit.Enabled = isOn;
        }
        if (!setGroup)
            return;
        foreach (var other in furGroup)
            other.SwitchColliders(isOn, false);
    }

    private static Bounds BoundsOf(List<BoxCollider> colliders)
    {
        Bounds? all = null;
        foreach (var collider in colliders)
        {
            var box = new Bounds(collider.Owner.Position + collider.Centre, collider.Size / 2);
            all = all is { } sofar ? FurnitureMeasure.Join(sofar, box) : box;
        }
        return all ?? default;
    }
}
