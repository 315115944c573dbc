// Sounds that play one after the other, such as an announcement at a station.
public partial class SoundManager
{
    private List<int> _sequence = null!;
    private int _sequenceIndex;
    private Sound? _sequenceSound;

    /// <summary>Whether a sequence is playing.</summary>
    public bool IsPlayTrainSound { get; set; }

    /// <summary>Plays the sounds one after the other, and stops the present sequence. Without sounds it only does the latter.</summary>
    public void PlaySoundList(List<int>? soundIds)
    {
        ResetTrainSound();
        if (soundIds is not { Count: > 0 })
            return;
        IsPlayTrainSound = true;
        _sequence = soundIds;
        PlaySingleSound();
    }

    public void PlaySingleSound()
    {
        if (_sequenceIndex >= _sequence.Count)
        {
            IsPlayTrainSound = false;
            ResetTrainSound();
            return;
        }
        _sequenceSound = CreateSound(_sequence[_sequenceIndex++], "");
        _sequenceSound?.SetEndCallBack(PlaySingleSound);
        _sequenceSound?.Play();
    }

    public void ResetTrainSound()
    {
        _sequenceIndex = 0;
        _sequence.Clear();
        var sound = _sequenceSound;
        _sequenceSound = null;
        sound?.SetEndCallBack(null);
        sound?.Stop();
    }
}
