namespace tarn.home;

/// <summary>What a character holds.</summary>
public class PickPart : CharacterPart
{
    private const float Depth = 0.0001f;
    private const string StoreLayer = "Store";
    private const string BagSlot = "weapon";

    public HomeFurniture? leftPick, rightPick;
    public SceneObject? foodObj, dirnkObj, leftPickTF, rightPickTF;
    public bool followBone;
    public string orderFoodPath = "", orderDrinkPath = "";

    public override enPart type => enPart.pick;

    private bool IsMirrored => master.animePart?.model is { LocalScale.x: < 0 };

    public void SetPick(HomeFurniture furniture)
    {
        if (leftPick is null)
            leftPick = furniture;
        else
            rightPick ??= furniture;
    }

    public void SetOrderFood(string path, bool skipCheckBone)
    {
        if (path == "" || path == orderFoodPath)
            return;
        if (orderFoodPath != "")
            ReleaseOrderFood();
        orderFoodPath = path;
        if (skipCheckBone || HasHands())
            foodObj = Make(path);
        ShowBag();
    }

    public void ReleaseOrderFood()
    {
        if (Alive(foodObj))
            foodObj.Destroy();
        (foodObj, followBone, orderFoodPath) = (null, false, "");
        ShowBag();
    }

    public void SetOrderDrink(string path, bool skipCheckBone)
    {
        if (path == "" || !skipCheckBone && !HasHands())
            return;
        ReleaseOrderDrink();
        orderDrinkPath = path;
        dirnkObj = Make(path);
        ShowBag();
    }

    public void ReleaseOrderDrink()
    {
        if (Alive(dirnkObj))
            dirnkObj.Destroy();
        dirnkObj = null;
        ShowBag();
    }

    public void SetOrderFoodFollowBone(bool state) => followBone = state;

    /// <summary>Puts the food on the table before the character.</summary>
    public void ServeFood(Vector3 place)
    {
        followBone = false;
        if (!Alive(foodObj))
            return;
        (foodObj.LocalPosition, foodObj.LocalRotation) = (place, Quaternion.Identity);
        Sort(foodObj, -HomeOrder.Row);
    }

    public override void OnUpdate()
    {
        if (master.animePart is not { } animePart)
            return;
        Hold(leftPick?.container, animePart.leftHandBone, Depth);
        Hold(rightPick?.container, animePart.rightHandBone, -Depth);
        Hold(leftPickTF, animePart.leftHandBone, Depth);
        Hold(rightPickTF, animePart.rightHandBone, Depth);
        if (followBone)
            Hold(foodObj, IsMirrored ? animePart.rightHandBone : animePart.leftHandBone, 0);
        Hold(dirnkObj, IsMirrored ? animePart.rightHandBone : animePart.leftHandBone, master.movePart?.IsMoving == true && !IsMirrored ? Depth : -Depth);
    }

    public override void OnDestroy()
    {
        leftPick = null;
        rightPick = null;
        leftPickTF = null;
        rightPickTF = null;
        ReleaseOrderDrink();
        ReleaseOrderFood();
    }

    // The hand carries either food and drink or the bag.
    private void ShowBag()
    {
        if (master.animePart?.Renderer?.Skeleton is not { } figure)
            return;
        if (Alive(foodObj) || Alive(dirnkObj))
            figure.HoldPart(BagSlot, null);
        else
            figure.ReleasePart(BagSlot);
    }

    private void Hold(SceneObject? thing, Bone? hand, float depth)
    {
        if (!Alive(thing) || hand is null || master.animePart?.Renderer is not { } figure)
            return;
        thing.Position = figure.PlaceOf(hand) with { z = master.view!.Position.z + depth };
        thing.Rotation = figure.RotationOf(hand);
        Sort(thing, depth > 0 ? -1 : 1);
    }

    private void Sort(SceneObject thing, int before)
    {
        if (thing.Get<SortingGroup>() is { } group)
            group.SortingOrder = master.animePart!.curSort + before;
    }

    private bool HasHands()
    {
        if (master.animePart is { leftHandBone: not null, rightHandBone: not null })
            return true;
        Log.Error($"检查{master.ca.idCN}家园角色是否缺少handle01和handle02的骨骼插槽");
        return false;
    }

    private SceneObject? Make(string path)
    {
        if (master.resManager.GetRes<Template>(path, master)?.Instantiate(master.view) is not { } made)
            return null;
        AnimePart.SetLayerOfAll(made, Math.Max(0, Layers.Number(StoreLayer)));
        (made.LocalPosition, made.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        return made;
    }
}
