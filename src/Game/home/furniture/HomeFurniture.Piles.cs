namespace tarn.home;

// Pieces can be stacked. All pieces of a pile have the same cell, and each lists all others.
public partial class HomeFurniture
{
    /// <summary>The other pieces of its pile.</summary>
    public List<HomeFurniture> furGroup = [];

    /// <summary>The piece on which it would be stacked if it were released now.</summary>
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

    /// <summary>Whether its pile may be stacked on another.</summary>
    public bool CanPileUp(HomeFurniture target)
    {
        var allowed = GetLowestFurniture().ca.pileUpList;
        return allowed.Count > 0 && target.GetMaxPileUpLayer() >= GetCurFurPileUpLayer() + target.GetCurFurPileUpLayer()
            && allowed.Exists(kind => kind.id.id == target.GetHighestFurniture().ca.id);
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

    /// <summary>Removes the piece from its pile; the others stay together, and those above it come down.</summary>
    public void ClearFurGroup()
    {
        HomeFurniture[] others = [.. furGroup];
        furGroup.Clear();
        foreach (var other in others)
        {
            other.furGroup.Remove(this);
            if (other.PosZ > PosZ)
                other.PosZ--;
        }
        others.FirstOrDefault()?.SetHeights();
    }

    /// <summary>Stacks its pile on another one, or puts the piece alone on the floor.</summary>
    public void SetPileUpLayer(HomeFurniture? target, bool withoutChangePosZ)
    {
        if (target is null)
        {
            ClearFurGroup();
            PosZ = 0;
            ShowBase();
            RefreshOrder();
            Events.Broadcast(Enum_Event.FurnitureFurGroupChange);
            return;
        }
        HomeFurniture[] pile = [.. furGroup, this];
        if (pile.Contains(target))
            return;
        var level = target.GetHighestFurniture().PosZ + 1;
        foreach (var piece in pile)
        {
            piece.ReleaseTileVOContain();
            if (!withoutChangePosZ)
                piece.PosZ += level;
            piece.LoadBuild(target.PosX, target.PosY, target.roomIdx, null);
        }
        Join([target, .. target.furGroup], [this, .. furGroup]);
        SetHeights();
        Events.Broadcast(Enum_Event.FurnitureFurGroupChange);
        HomeManager.RefreshTiles(roomIdx, false);
    }

    /// <summary>Ends a drag, and stacks the piece on the one under it, unless it is only released.</summary>
    public void ReleaseFurniture(bool onlyRelease)
    {
        if (tempPileUpFur is not { } target)
            return;
        HomeManager.DestoryTempPileUpObj();
        tempPileUpFur = null;
        if (onlyRelease)
            return;
        SetPileUpLayer(target, false);
        Lua.FurniturePileUp?.Invoke();
    }

    /// <summary>Makes a pile of pieces on the same cell, in the order of their levels, some of which may be missing.</summary>
    internal static void Stack(List<HomeFurniture> pieces)
    {
        pieces.SortEx((a, b) => a.PosZ.CompareTo(b.PosZ));
        for (var level = 0; level < pieces.Count; level++)
        {
            var piece = pieces[level];
            piece.PosZ = level;
            piece.furGroup = pieces.FindAll(other => other != piece);
        }
        pieces[0].SetHeights();
        Events.Broadcast(Enum_Event.FurnitureFurGroupChange);
    }

    /// <summary>Puts each piece of its pile on top of those below it. Only the lowest one shows its base.</summary>
    internal void SetHeights()
    {
        foreach (var piece in (HomeFurniture[])[this, .. furGroup])
        {
            var isLowest = piece.PosZ == 0;
            if (Alive(piece.viewPart.baseView))
                piece.viewPart.baseView.SetActive(isLowest);
            var gaps = piece.furGroup.Where(other => other.PosZ < piece.PosZ).Sum(static other => other.skinCA?.pileUpOffsetZ ?? 0);
            piece.SetHeight(isLowest ? piece.GetBaseHeight() : piece.GetLowerHeight(true) + (float)gaps);
            piece.RefreshOrder();
        }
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
            if (collider.Get<HitBox>() is { } hitBox)
                hitBox.Enabled = isOn;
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
            all = all is { } known ? FurnitureMeasure.Join(known, box) : box;
        }
        return all ?? default;
    }
}
