namespace Plume;

/// <summary>Owns places in the landscape that the player can click.</summary>
public abstract class SpotCtrl<T>(EventCtrl owner) : BaseEventCtrl(owner) where T : TrainClickLevelEvent
{
    protected List<T> Spots { get; } = [];

    /// <summary>The position of a place, as scripts define it.</summary>
    protected Vector3 PlaceOf(int id, string factory, string list, int index)
    {
        var row = Journey.LuaManager!.GetCA!(id, factory)!.Get<ScriptTable>(list)!.Get<ScriptTable>(index + 1)
            ?? throw new KeyNotFoundException($"{factory} {id} has no place {index + 1} in '{list}'.");
        return new(row.Get<float>("pos_x"), row.Get<float>("pos_y"), row.Get<float>("pos_z"));
    }

    protected T Produce(int id) => (T)Owner.AfkEventFactory!.Produce(id)!;

    protected void Put(T spot, string name, Vector3 place)
    {
        var view = spot.GetView()!;
        view.SetParent(Go, keepWorld: false);
        (view.Name, view.Position) = (name, place);
    }

    protected void End(T spot)
    {
        Journey.StreamCtrl?.Pop(spot);
        spot.Destroy();
    }

    protected void ClearSpots()
    {
        foreach (var spot in Spots)
            End(spot);
        Spots.Clear();
    }

    /// <summary>Turns the labels of the places towards the camera.</summary>
    protected void TurnLabels()
    {
        if (!Journey.IsInTrainMap)
            return;
        foreach (var spot in Spots)
        {
            spot.TurnUI();
            if (spot.UI is { Active: false } label)
                label.SetActive(true);
        }
    }
}
