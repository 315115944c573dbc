using tarn.home;

/// <summary>Somebody in the coaches.</summary>
public class HomeCharacter(CABase ca) : Product(ca)
{
    private TileVO? _curTile;

    public enHomeProType pro;
    public SceneObject? view;
    public int RoomIdx;

    /// <summary>Whom it is occupied with.</summary>
    public HomeCharacter? targetCharacter;

    /// <summary>Pieces that a path may lead through: those at its start and at its end.</summary>
    public HomeFurniture? safeFurniture1, safeFurniture2;

    public AnimePart? animePart;
    public WorkPart? workPart;
    public TranPart? tranPart;
    public StateMachine? stateMachine;

    /// <summary>The last free cell before a drag.</summary>
    public TileVO? TempOldTile { get; set; }

    /// <summary>The cell it stands on.</summary>
    public TileVO? curTile
    {
        get => _curTile;
        set
        {
            if (_curTile is not null)
                _curTile.homeCharacter = null;
            _curTile = value;
            if (value is not null)
                RoomIdx = value.roomIdx;
        }
    }

    public void SetLayer(int layer) { }

    /// <summary>Puts a picture of an atlas into somebody's hand.</summary>
    public void ChangeSkelAttach(string atlas, string slot, string picture) { }
}
