namespace as3;

/// <summary>A day and time as plain fields; months count from 0.</summary>
public class Date
{
    public double date, dateUTC, day, dayUTC, fullYear, fullYearUTC, hours, hoursUTC, milliseconds, millisecondsUTC;
    public double minutes, minutesUTC, month, monthUTC, seconds, secondsUTC, time, timezoneOffset;

    public Date()
    {
    }

    /// <summary>Creates a date from its parts; if the month is 0, the first argument is the time in milliseconds since 1970 instead.</summary>
    public Date(object? yearOrTimevalue, float month = 0, float date = 1, float hour = 0, float minute = 0, float second = 0, float millisecond = 0)
    {
        var value = WideCast.ToDouble(yearOrTimevalue);
        if (month == 0)
        {
            time = value;
            return;
        }
        (fullYear, this.month, this.date) = (value, month, date);
        hours = hour;
        minutes = minute;
        seconds = second;
        milliseconds = millisecond;
    }

    public Date(DateTime dateTime)
    {
        fullYear = dateTime.Year;
        month = dateTime.Month - 1;
        date = dateTime.Day;
        day = (int)dateTime.DayOfWeek;
        hours = dateTime.Hour;
        minutes = dateTime.Minute;
        seconds = dateTime.Second;
        milliseconds = dateTime.Millisecond;
        time = System.Math.Truncate((dateTime - new DateTime(1970, 1, 1)).TotalMilliseconds);
    }
}
