namespace Plume;

/// <summary>Owns the boxes beside the current piece of the road.</summary>
public class BoxCtrl(EventCtrl owner) : BaseEventCtrl(owner)
{
    private readonly List<TrainBoxEvent> _destroyList = [];
    private List<TrainBoxEvent> _boxList = [];

    public override string GoName => "Box";

    public void LoadAllBox()
    {
        DeleteAllBox();
        if (Player.CurrInfo is not { box_events: { } boxes } path)
            return;
        for (var index = 0; index < boxes.Count; index++)
            Make(boxes[index], path.targetId, index);
    }

    /// <summary>Removes a box that was opened.</summary>
    public void DeleteBoxByIndex(int index)
    {
        if (_boxList.Find(box => box.Index == index) is { } taken)
        {
            Player.CurrInfo!.box_events!.RemoveAt(index);
            taken.IsClick = true;
            if (taken.ObjState == ObjState.Loaded)
                taken.Anim?.Play("Click");
            taken.View!.Name = "Destroy";
            _boxList.Remove(taken);
            _destroyList.Add(taken);
        }
        _boxList = [.. _boxList.OrderByDescending(box => box.Distance)];
        for (var place = 0; place < _boxList.Count; place++)
        {
            _boxList[place].Index = place;
            _boxList[place].View!.Name = $"{place}:{_boxList[place].Distance}";
        }
    }

    public void ClearAllBoxSkin() => DeleteAllBox();

    public override void Dispose() => DeleteAllBox();

    public override void OnUpdate()
    {
        if (!Journey.IsInTrainMap)
            return;
        foreach (var box in _boxList)
            if (box is { ObjState: ObjState.UnLoad, IsInCamera: true })
                Journey.StreamCtrl.Push(box);
    }

    private void Make(PathEvent pathEvent, int targetId, int index)
    {
        try
        {
            if (Owner.AfkEventFactory!.Produce(pathEvent.id) is not TrainBoxEvent box)
                return;
            box.SetInfo(pathEvent, targetId, index, Go!);
            _boxList.Add(box);
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"BoxCtrl::{pathEvent.id}描述的资源未能成功加载，请检查资源{failure.Message}\n{failure.StackTrace}");
        }
    }

    private void DeleteAllBox()
    {
        foreach (var box in _boxList.Concat(_destroyList))
        {
            Journey.StreamCtrl?.Pop(box);
            box.Destroy();
        }
        _boxList.Clear();
        _destroyList.Clear();
    }
}
