namespace tarn.home;

public partial class HomeFurniture
{
    /// <summary>Its creatures, whether they are loaded or not.</summary>
    public List<SpawnCreatureData> lstSpawnCreaturesData = [];

    /// <summary>A creature's kind and index; −1 for none.</summary>
    public readonly record struct SpawnCreatureData(int id, int index);

    public void AddCreature(int id, int index)
    {
        lstSpawnCreaturesData.Add(new(id, index));
        SpawnCreature(lstSpawnCreaturesData[^1]);
    }

    public void RemoveCreatureById(int id)
    {
        if (RemoveLast(data => data.id == id))
            viewPart.RemoveCreatureById(id);
    }

    public void RemoveCreatureByIndex(int index)
    {
        if (index != -1 && RemoveLast(data => data.index == index))
            viewPart.RemoveCreatureByIndex(index);
    }

    public void RemoveAllCreatures()
    {
        viewPart.RemoveAllCreature();
        lstSpawnCreaturesData.Clear();
        Creatures.RemoveFurniture(this);
    }

    public void ReSpawnAllCreature()
    {
        viewPart.RemoveAllCreature();
        lstSpawnCreaturesData.ForEach(SpawnCreature);
    }

    public int GetCreatureMaxIndex() => lstSpawnCreaturesData.Count == 0 ? -1 : lstSpawnCreaturesData.Max(data => data.index);

    private bool RemoveLast(Predicate<SpawnCreatureData> fits)
    {
        var place = lstSpawnCreaturesData.FindLastIndex(fits);
        if (place < 0)
            return false;
        lstSpawnCreaturesData.RemoveAt(place);
        if (lstSpawnCreaturesData.Count == 0)
            Creatures.RemoveFurniture(this);
        return true;
    }

    private void SpawnCreature(SpawnCreatureData data)
    {
        if (!viewPart.IsLoaded || !CreatureRecords.HasRecord(data.id))
            return;
        viewPart.LoadViewCreature();
        var creature = (HomeCreature)CreatureRecords.Produce(data.id)!;
        creature.SetOwner(this);
        creature.Index = data.index;
        viewPart.lstCreatures.Add(creature);
        var place = data.index == -1 ? null : skinCA?.creaturePosList.Get(data.index);
        creature.SetLocalPostion(place is null ? Vector3.Zero : new((float)place.x, (float)place.y, (float)place.z));
    }
}
