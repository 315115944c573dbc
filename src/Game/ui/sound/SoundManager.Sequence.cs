// Sounds that play one after the other, such as an announcement at a station.
public partial class SoundManager
{
    private List<int> _trainSoundList = null!;
    private int _soundIndex;
    private Sound? _currTrainSound;

    /// <summary>Whether a sequence is playing.</summary>
    public bool IsPlayTrainSound { get; set; }

    /// <summary>Plays the sounds one after the other, and stops the present sequence. Without sounds it only does the latter.</summary>
    public void PlaySoundList(List<int>? soundIds)
    {
        ResetTrainSound();
        if (soundIds is not { Count: > 0 })
            return;
        IsPlayTrainSound = true;
        _trainSoundList = soundIds;
        PlaySingleSound();
    }

    public void PlaySingleSound()
    {
        if (_soundIndex >= _trainSoundList.Count)
        {
            IsPlayTrainSound = false;
            ResetTrainSound();
            return;
        }
        _currTrainSound = CreateSound(_trainSoundList[_soundIndex++], "");
        _currTrainSound?.SetEndCallBack(PlaySingleSound);
        _currTrainSound?.Play();
    }

    public void ResetTrainSound()
    {
        _soundIndex = 0;
        _trainSoundList.Clear();
        var sound = _currTrainSound;
        _currTrainSound = null;
        sound?.SetEndCallBack(null);
        sound?.Stop();
    }
}
